namespace Kelvory.Art.Motions;

/// <summary>
/// Normal attacks, one for each way to hold a weapon. A soldier's blow lands .45 s and his shot leaves .8 s after the
/// start, because the game counts on it; heroes say "Atk" themselves.
/// </summary>
public static partial class Poses
{
    private const string Attacks = """
        swing .8
          near .28:150,-74/out .45:282,98/in .58:286,112/out .8:-
          body turn .28:-15/out .45:17/in .6:12 .8:0
          head turn .28:5 .45:-4 .8:0
          root move .28:-7,0/out .36:0,-9 .45:14,0/in .62:12,0 .8:0,0
          leg_far turn .28:6 .45:-30/in .62:-26 .8:0
          leg_near turn .28:-6 .45:26/in .62:22 .8:0
          back turn .28:-10 .45:24 .8:0
          hair turn .28:-10 .45:18 .8:0
          face look .16:shout .62:-
          swoosh look .4:arc .54:-
          event .45:Atk
        thrust .8
          tool move .28:0,14/out .45:0,-36/in .6:0,-32 .8:0,0
          near .28:64,84/out .45:-84,90/in .56:-80,90 .8:-
          body turn .28:-10/out .45:14/in .8:0
          root move .28:-8,0/out .45:18,0/in .6:16,0 .8:0,0
          leg_far turn .28:4 .45:-34/in .8:0
          leg_near turn .45:30/in .8:0
          face look .16:shout .62:-
          swoosh look .41:stab .54:-
          event .45:Atk
        punch .7
          near .14:10,10/out .24:-92,-92/in .36:-48,-48 .7:-
          far .24:-40,-40/out .36:-20,-20 .45:-98,-98/in .54:-96,-96 .7:-
          body turn .14:-6 .24:9/in .36:2 .45:16/in .7:0
          root move .14:-4,0 .24:8,0/in .45:16,0/in .7:0,0
          leg_far turn .45:-26/in .7:0
          leg_near turn .45:22/in .7:0
          face look .1:shout .58:-
          swoosh look .21:puff .3:- .42:puff .53:-
          event .45:Atk
        slash2 .8
          near .2:140,-60/out .32:290,110/in .5:300,130 .8:-
          far .32:-190,-150/out .45:-60,100/in .55:-52,112 .8:-
          body turn .2:-12/out .32:10/in .45:18/in .8:0
          root move .2:-6,0/out .32:6,-6 .45:16,0/in .8:0,0
          leg_far turn .45:-32/in .8:0
          leg_near turn .45:28/in .8:0
          back turn .45:24 .8:0
          face look .12:shout .62:-
          swoosh look .28:arc .36:- .42:arc .54:-
          event .45:Atk
        shoot_bow 1
          far .26:-88,0/out .8:-88,0 .96:-70,0
          near .26:-96,-96/out .62:8,8 .78:10,10 .8:60,60/out .96:20,20
          weapon2 look .34:drawn .8:-
          body turn .26:4 .7:-6 .8:5/out 1:0
          head turn .3:-3 .7:-1 .8:4/out 1:0
          root move .7:-3,0 .8:-8,0/out 1:0,0
          face look .3:aim .8:-
          event .8:Atk
        shoot_gun 1
          near .24:-34,-4/out .78:-34,-4 .82:-20,-22/out 1:-
          far .24:-58,-58/out .78:-58,-58 .82:-66,-66/out 1:-
          body turn .24:6 .78:6 .82:-10/out 1:0
          head turn .24:4 .78:4 .82:-6/out 1:0
          root move .78:0,0 .82:-9,0/out 1:0,0
          weapon look .8:fire .89:-
          face look .24:aim .86:-
          event .8:Atk
        shoot_pistols .7
          near .16:-84,0/out .3:-84,0 .35:-100,-36/out .5:-84,0 .7:-
          far .3:-80,0 .5:-80,0 .54:-98,-34/out .7:-
          body turn .3:4 .35:-6/out .5:2 .54:-5/out .7:0
          weapon look .33:fire .42:-
          weapon2 look .52:fire .61:-
          face look .16:aim .62:-
          event .35:Atk
        cast 1
          near .34:140,-40/out .6:146,-46 .72:286,46/in .84:290,40 1:-
          far .34:-110/out .72:-80 1:-
          root move .34:0,-4 .6:0,-6 .72:6,0/in 1:0,0
          body turn .34:-8/out .6:-10 .72:11/in 1:0
          hair turn .6:-8 .72:14 1:0
          weapon look .3:glow .84:-
          face look .3:shout .84:-
          event .72:Atk
        throw .9
          near .32:150,56/out .48:152,50 .6:292,100/in .72:306,120 .9:-
          far .32:-96,-96/out .6:-20,-20 .9:-
          body turn .32:-17/out .6:18/in .9:0
          root move .32:-8,0/out .48:-9,0 .6:14,0/in .9:0,0
          leg_far turn .32:-20 .6:-32/in .9:0
          leg_near turn .32:8 .6:28/in .9:0
          weapon fade .6:0/jump .8:0 .9:1
          face look .2:shout .7:-
          event .6:Atk
        smash 1
          near .36:160,-80/out .56:286,104/in .7:288,112 1:-
          far .36:-150,-150/out .56:-60,-60/in 1:-
          body turn .36:-14/out .56:18/in .7:15 1:0
          head turn .36:6 .56:-6 1:0
          root move .36:-6,-4/out .46:4,-12 .56:14,0/in 1:0,0
          body size .56:1.06,.93/in .68:1,1
          swoosh look .5:arc .66:-
          face look .2:shout .8:-
          event .56:Atk
        """;
}
