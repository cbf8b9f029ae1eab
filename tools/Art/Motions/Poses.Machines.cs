namespace Kelvory.Art.Motions;

/// <summary>Moving parts of the camps and the battlefield.</summary>
public static partial class Poses
{
    private const string Machines = """
        still 1
          frame turn 0:0 1:0
        block_up 6
          root move 0:0,0/line 6:0,0
          mover turn 0:0 .3:2 .6:0 .9:2 1.2:0 1.5:2 1.8:0 2.1:2 2.4:0 2.7:2 3:0 3.3:2 3.6:0 3.9:2 4.2:0 4.5:2 4.8:0
              5.1:2 5.4:0 5.7:2 6:0
          wheel_1 turn 0:0 6:720/line
          wheel_2 turn 0:0 6:720/line
        block_down 2
          wheel_1 turn 0:0 2:-720/line
          wheel_2 turn 0:0 2:-720/line
          mover turn 0:-3 1:-4 2:-3
        belt .44
          load move 0:0,0 .44:-36,0/line
        target_hit .5
          mover turn .06:16/out .18:-10 .3:5 .5:0
          mover size .06:.86,1.04/out .2:1,1 .5:1,1
        post_hit 1
          mover size .1:.6,1/out .2:1.5,1/over .5:1.4,1 1:1,1
          frame turn .1:4 .2:-7/out .5:-2 1:0
        cart_roll .8
          wheel_1 turn 0:0 .8:360/line
          wheel_2 turn 0:0 .8:360/line
          frame move 0:0,0 .2:0,-2 .4:0,0 .6:0,-2 .8:0,0
        cart_shoot 1
          mover move .55:-4,0 .6:-14,0/out 1:0,0
          frame turn .6:-3/out 1:0
          event .6:Atk
        catapult_idle 1.6
          crew move 0:0,0 .8:0,2 1.6:0,0
          mover turn 0:0 .8:1 1.6:0
        catapult_walk .8
          wheel_1 turn 0:0 .8:360/line
          wheel_2 turn 0:0 .8:360/line
          root move 0:0,0 .2:0,-3 .4:0,0 .6:0,-3 .8:0,0
          crew move 0:0,0 .2:2,-4 .4:0,0 .6:2,-4 .8:0,0
        catapult_throw 1
          mover turn .3:-12/out .62:-14 .8:118/in .86:108 .92:114 1:0
          load fade .78:0/jump .98:0 1:1/jump
          frame turn .6:-4 .8:7/in .9:-2 1:0
          crew move .3:0,0 .6:0,4 .8:0,-14/out .95:0,0 1:0,0
          event .8:Atk .8:Hit0
        machine_hurt .5
          root move .08:-8,0/out .5:0,0
          root turn .08:-5/out .25:3 .5:0
        machine_dead 1
          root turn .16:-10/out .4:8/in .5:4 .6:7 1:7
          wheel_1 move .3:0,0 .5:28,6/in 1:40,6
          wheel_1 turn .5:200 1:280
          mover turn .3:-40/out .5:60/in 1:56
          frame move .5:0,10/in 1:0,10
          crew move .2:-10,-40/out .5:-30,6/in 1:-30,6
          crew turn .5:-86/in 1:-86
        """;
}
