namespace Kelvory.Art.Motions;

/// <summary>
/// The heroes' skills. "Hit0", "Hit1" and so on release the blows: a skill needs as many as its record has entries, and
/// a shot leaves at "Hit0".
/// </summary>
public static partial class Poses
{
    private const string Skills = """
        slam 1.2
          near .4:176,-40/out .6:172,-44 .78:290,110/in 1.2:-
          far .4:-176,-176/out .6:-172,-172 .78:-60,-60/in 1.2:-
          root move .4:-4,-10/out .6:0,-30/out .78:12,0/in 1.2:0,0
          body turn .4:-14/out .6:-16 .78:20/in .95:16 1.2:0
          body size .78:1.1,.88/in .92:1,1
          leg_near turn .6:30 .78:0
          leg_far turn .6:-30 .78:0
          face look .2:shout .95:-
          swoosh look .7:arc .86:-
          event .78:Hit0
        skill_Caspery 1.2
          tool move .14:0,12 .24:0,-20/in .36:0,12 .46:0,-20/in .64:0,14 .8:0,-30/in .98:0,-26 1.2:0,0
          near .14:64,84/out .24:-84,90/in .36:60,84/out .46:-86,92/in .64:70,80/out .8:-88,90/in .98:-84,90 1.2:-
          root move .14:-8,0 .24:12,0/in .36:2,0 .46:20,0/in .64:0,0 .72:18,-16/out .8:44,0/in .98:40,0 1.2:0,0
          body turn .14:-8 .24:12/in .36:-6 .46:14/in .64:-14 .8:22/in .98:18 1.2:0
          leg_far turn .24:-30 .36:-6 .46:-34 .64:0 .8:-52/in .98:-46 1.2:0
          leg_near turn .24:24 .36:6 .46:28 .64:0 .8:42/in .98:38 1.2:0
          hair turn .64:-10 .8:24 1.2:0
          back turn .8:34 1.2:0
          face look .1:shout .98:cheer 1.15:-
          swoosh look .21:stab .3:- .43:stab .52:- .75:stab .9:-
          event .24:Hit0 .46:Hit1 .8:Hit2
        skill_Noctarn 1.2
          far .24:-88,0/out .84:-92,-4 1.05:-70,0 1.2:-
          near .24:-96,-96/out .7:12,12 .82:14,14 .84:70,70/out 1.2:-
          weapon2 look .3:charged .84:-
          root move .24:0,0 .8:-5,0 .84:-16,0/out 1.2:0,0
          body turn .24:2 .8:-9 .84:8/out 1.2:0
          body size .5:1.02,.98 .8:1.05,.95 .84:.97,1.03 1.2:1,1
          back turn .8:-6 .84:30 1.2:0
          event .84:Hit0
        skill_拳王 1.3
          near .12:20,20 .24:-94,-94/in .36:-40,-40 .66:50,60/out .84:-172,-172/in 1:-168,-168 1.3:-
          far .24:-40,-40 .34:-10,-10 .46:-98,-98/in .6:-50,-50 .84:-30,-30 1.3:-
          root move .12:-4,0 .24:10,0/in .46:18,0/in .66:14,0 .84:24,-34/out 1.06:22,0/in 1.3:0,0
          hip move .56:0,0 .68:0,10 .78:0,0
          body turn .24:10/in .46:16/in .66:18 .84:-12/in 1.06:0
          leg_near turn .66:20 .84:36 1.06:0
          leg_far turn .46:-20 .84:-24 1.06:0
          face look .08:shout 1.1:-
          swoosh look .22:puff .3:- .43:puff .52:- .8:rise .96:-
          event .24:Hit0 .46:Hit1 .84:Hit2
        skill_西部牛仔 1.3
          near .2:-30,-390/line .36:-30,-750/line .44:-86,-720 .5:-104,-752/out .6:-86,-720 .7:-104,-752/out
              .8:-86,-720 .9:-104,-752/out 1.3:-
          far .2:-60,-420/line .36:-60,-780/line .44:-82,-720 .56:-82,-720 .6:-100,-752/out .7:-82,-720
              .8:-100,-752/out .9:-82,-720 1:-100,-752/out 1.3:-
          body turn .36:-6 .44:5 1:3 1.3:0
          weapon look .48:fire .56:- .68:fire .76:- .88:fire .96:-
          weapon2 look .58:fire .66:- .78:fire .86:- .98:fire 1.06:-
          face look .36:aim 1.1:cheer 1.28:-
          event .48:Hit0
        skill_Velquist 1.2
          near .18:-60,30 .3:-60,-30 .38:140,-70/out .5:286,96/in .62:300,110 .74:200,150/out .9:-84,64/in
              1.02:-80,50 1.2:-
          far .3:-130,-130 .5:-150,-150 .9:120,120 1.2:-
          root move .38:-6,0 .5:16,0/in .7:8,0 .9:28,0/in 1.2:0,0
          body turn .3:-6 .38:-12 .5:14/in .74:18 .9:-8/in 1.2:0
          leg_far turn .5:-30 .9:-42 1.2:0
          leg_near turn .5:22 .9:34 1.2:0
          back turn .5:26 .74:10 .9:34 1.2:0
          face look .36:shout 1:-
          swoosh look .45:arc .58:- .84:rise .98:-
          event .5:Hit0 .9:Hit1
        skill_Tolvane 1.2
          far .36:20,20/out .6:-96,-20/in .84:-92,-16 1.2:-
          near .36:60,-20 .6:40,-40 1.2:-
          root move .36:-16,0/out .6:40,0/in .84:36,0 1.2:0,0
          hip move .36:0,6 .6:0,3 1.2:0,0
          body turn .36:-12/out .6:24/in .84:18 1.2:0
          leg_far turn .36:10 .6:-46/in .84:-40 1.2:0
          leg_near turn .36:-10 .6:40/in .84:34 1.2:0
          face look .3:shout .9:-
          swoosh look .54:puff .7:-
          event .6:Hit0
        skill_Dunsley 1.2
          near .3:-112,-50/out .56:-112,-52 .62:-100,-34/out .72:-112,-52 .78:-100,-34/out .88:-112,-52
              .94:-100,-34/out 1.2:-
          far .3:-120,-120 .94:-120,-120 1.2:-
          body turn .3:-14/out .94:-16 1.2:0
          head turn .3:-12 .94:-12 1.2:0
          weapon look .6:fire .68:- .76:fire .84:- .92:fire 1:-
          face look .3:aim 1:cheer 1.18:-
          event .6:Hit0
        skill_矮人 1.3
          near .34:170,-20/out .6:176,-16 .78:292,120/in 1:290,118 1.3:-
          root move .2:0,0 .34:0,-6 .58:4,-56/out .78:10,0/in 1.3:0,0
          hip move .12:0,4 .2:0,8 .34:0,0
          body turn .34:-12 .6:-16 .78:24/in 1:20 1.3:0
          body size .2:1.08,.9 .34:.95,1.06 .6:1,1 .78:1.14,.84/in .94:1,1
          face look .3:shout 1.05:-
          swoosh look .7:arc .86:-
          event .78:Hit0
        skill_女武神 1
          tool move .4:0,16/out .54:0,-30/in .76:0,-26 1:0,0
          near .24:70,84/out .4:74,86 .54:-88,90/in .76:-86,90 1:-
          root move .24:-12,0/out .4:0,-26/out .54:58,-4/in .62:60,0 .76:58,0 1:0,0
          body turn .24:-14/out .54:26/in .76:18 1:0
          leg_far turn .4:-60 .54:-50 .76:-40 1:0
          leg_near turn .4:30 .54:52 .76:38 1:0
          back turn .4:20 .54:50 .76:20 1:0
          hair turn .4:10 .54:34 .76:10 1:0
          face look .2:shout .84:-
          swoosh look .48:stab .66:-
          event .54:Hit0
        skill_Oskarel 1.2
          near .34:142,-30/out .9:146,-26 1.2:-
          far .34:-60,-20/out .5:-96,6/in .58:-92,0 .9:-92,0 1.2:-
          hand_far move .34:0,4 .5:0,26/in .9:0,24 1.2:0,0
          root move .34:0,-6 .5:4,0/in 1.2:0,0
          body turn .34:-12 .5:8/in .9:6 1.2:0
          body size .34:.97,1.04 .5:1.07,.93/in .62:1,1
          back turn .5:24 .8:10 1.2:0
          face look .3:shout 1:-
          event .52:Hit0
        skill_Orlunde 1.2
          near .36:136,-24/out .6:144,-12 .9:136,-24 1.2:-
          far .36:-140/out .6:-128 .9:-140 1.2:-
          root move .36:0,-16 .6:0,-20 .9:0,-16 1.2:0,0
          leg_near turn .36:12 .9:12 1.2:0
          leg_far turn .36:-8 .9:-8 1.2:0
          hair turn .6:8 1.2:0
          weapon look .3:glow 1:-
          face look .3:cheer 1.1:-
          event .6:Hit0
        skill_机器人 1.6
          far .14:-100,-90 1.4:-100,-90 1.6:-
          near .14:100,100 1.4:100,100 1.6:-
          root size .14:1,1 .22:-1,1 .3:1,1 .4:-1,1 .5:1,1 .6:-1,1 .7:1,1 .8:-1,1 .9:1,1 1:-1,1 1.1:1,1 1.2:-1,1
              1.34:1,1 1.6:1,1
          root move .14:0,0 .3:10,-3 .5:20,0 .7:24,-3 .9:20,0 1.1:12,-3 1.34:0,0 1.6:0,0
          body turn 1.34:0 1.42:10 1.5:-7 1.6:0
          face look .1:shout 1.34:hurt 1.5:cheer
          swoosh look .2:ring 1.3:-
          event .3:Hit0 .6:Hit1 .9:Hit2 1.2:Hit3
        skill_狂战士 1.6
          near .2:150,-60/out .36:290,100/in .5:180,10 .7:290,100/in .86:176,-60/out 1.08:178,-56 1.22:292,112/in
              1.36:290,110 1.6:-
          far .2:-60,30 .36:-180,-140 .54:-70,90/in .7:-180,-140 .86:-178,-60 1.08:-176,-58 1.22:-64,112/in
              1.36:-62,110 1.6:-
          root move .36:12,0/in .54:18,0 .7:24,0/in .86:20,-6 1.06:26,-30/out 1.22:38,0/in 1.36:36,0 1.6:0,0
          body turn .2:-10 .36:14/in .54:-8 .7:16/in .86:-14 1.08:-18 1.22:24/in 1.36:20 1.6:0
          leg_far turn .36:-24 .7:-30 1.06:-40 1.22:-30/in 1.6:0
          leg_near turn .36:18 .7:24 1.06:34 1.22:26/in 1.6:0
          face look 0:shout 1.6:shout
          swoosh look .31:arc .44:- .65:arc .78:- 1.15:arc 1.32:-
          event .36:Hit0 .7:Hit1 1.22:Hit2
        skill_雷神 1.3
          near .3:144,-14/out .56:150,-8 .74:176,-30 .92:290,108/in 1.08:288,106 1.3:-
          far .3:-60,-60 .56:-150,-150 .92:-50,-50/in 1.3:-
          root move .3:0,-4 .56:0,-8 .76:2,-36/out .92:14,0/in 1.3:0,0
          body turn .3:-6 .56:-9 .76:-16 .92:22/in 1.08:18 1.3:0
          body size .92:1.12,.86/in 1.06:1,1
          leg_near turn .76:34 .92:10 1.3:0
          leg_far turn .76:-28 .92:-16 1.3:0
          hair turn .56:-12 .92:26 1.3:0
          back turn .56:10 .76:-20 .92:34 1.3:0
          weapon look .4:glow 1.06:-
          face look .26:shout 1.08:-
          swoosh look .84:arc 1:-
          event .5:Hit0 .92:Hit1
        skill_亚马逊 1.1
          near .28:146,60/out .44:150,58 .56:292,104/in .72:300,116 1.1:-
          far .28:-100,-100/out .56:-10,-10 1.1:-
          root move .28:-10,0/out .44:0,-30/out .56:14,-26 .7:20,0/in 1.1:0,0
          body turn .28:-20/out .56:22/in 1.1:0
          leg_far turn .44:-50 .56:-30 .72:-20 1.1:0
          leg_near turn .44:40 .56:50 .72:16 1.1:0
          hair turn .44:-14 .56:20 1.1:0
          weapon fade .56:0/jump .96:0 1.08:1
          face look .24:shout .8:-
          event .56:Hit0
        skill_宙斯 1.3
          near .3:138,-30/out .5:142,-36 .62:276,64/in .76:140,-30/out .9:276,64/in 1.3:-
          far .3:-140/out .62:-150 .76:-80/in .9:-140/out 1.3:-
          root move .3:0,-18 .6:0,-24 .9:0,-18 1.3:0,0
          leg_near turn .3:14 .9:14 1.3:0
          leg_far turn .3:-8 .9:-8 1.3:0
          body turn .3:-8 .62:10/in .76:-6 .9:10/in 1.3:0
          weapon look .26:glow 1:-
          face look .26:shout 1.1:-
          event .62:Hit0
        skill_忍者 1.2
          near .18:-60,-60 .34:-60,-60 .44:140,-70/out .52:294,110/in .7:150,-60/out .86:294,112/in 1:296,112 1.2:-
          far .18:-80,-80 .34:-80,-80 .44:-180,-150/out .52:-70,100 .7:-180,-150 .86:-60,104/in 1.2:-
          root fade .18:1 1.2:1
          body turn .18:6 .44:-12 .52:20/in .7:-12 .86:24/in 1.2:0
          root move .24:0,0 .34:0,0 .52:26,0/in .7:20,-12 .86:44,0/in 1.02:42,0 1.2:0,0
          leg_far turn .52:-40 .86:-48 1.2:0
          leg_near turn .52:34 .86:42 1.2:0
          back turn .52:40 .7:10 .86:46 1.2:0
          swoosh look .47:arc .6:- .8:arc .96:-
          event .52:Hit0 .86:Hit1
        skill_圣骑士 1.2
          far .3:-100,-12/out .9:-104,-14 1.2:-
          hand_far move .3:0,28/out .9:0,30 1.2:0,0
          near .3:-20,-110 .9:-20,-110 1.2:-
          root move .3:0,-5 .52:0,-8 .9:0,-5 1.2:0,0
          body turn .3:-8 .9:-9 1.2:0
          hair size .3:1.06,1.06 .52:1.2,1.2 .7:1.1,1.1 .9:1.16,1.16 1.2:1,1
          hair turn .3:0 .9:26 1.2:26
          face look .3:cheer 1.05:-
          event .52:Hit0
        """;
}
