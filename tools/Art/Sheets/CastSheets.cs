using Kelvory.Art.Characters;
using Kelvory.Art.Drawing;
using Kelvory.Art.SpecialEffects;
using SkiaSharp;
using static System.FormattableString;

namespace Kelvory.Art.Sheets;

/// <summary>Sheets to look at: who never opens them will not see what he broke.</summary>
public static class CastSheets
{
    private const string Grass = "#8fcf63";

    private static readonly string[] walks =
    [
        "age2_pt/Lv_01:Walk", "age2_zs/Lv_02:Run", "age2_ss/Lv_01_2:Cheer", "age2_pt/Lv_02:Drink",
        "camp_ds/Lv_02:Push", "camp_ds/Lv_04:JuZhong", "fight_zs/Lv_02:Attack", "fight_ss/Lv_03:Attack",
        "fight_ds/Lv_03:Attack", "fight_zs/Lv_04:Dead",
    ];

    private static readonly string[] monsterWalks =
    [
        "enemy_baozi:Run", "fight_lang:Attack", "fight_mengma:Attack_Skill", "shilaimu:Walk", "feilong:Attack",
        "shijuren:Walk", "rongyan_boss:Attack_Skill", "gebulin_tds:Attack", "fashi:Attack", "kulou_boss:Dead",
    ];

    /// <summary>Motions are played from the built content, so that must be up to date.</summary>
    public static void Save(string folder)
    {
        string art = Checkout.BuiltContent;
        string File(string name) => Path.Combine(folder, name + ".png");
        Crowd(File("managers"), Cast.Heroes, 6, 220);
        Crowd(File("monsters"), [.. Cast.Monsters, Cast.Find("catapult")], 6, 240);
        Crowd(File("people"), [.. Looks(), .. Cast.Townsfolk], 12);
        Faces(File("portraits"));
        Strips.Save(art, walks.Select(Strips.Row), 10, File("motions"), Strips.Man, .5f);
        Strips.Save(art, monsterWalks.Select(Strips.Row), 10, File("motions_monsters"), new(230, 230, 40), .45f);
        Skills(art, File("skills"));
        AllEffects(art, File("effects"));
    }

    private static IEnumerable<Actor> Looks()
    {
        string[] eras = ["1", "2", "4"];
        foreach (var change in new Func<Actor, Actor>[] { a => a, Cast.Sister, Cast.Cousin, Cast.Enemy, Cast.Behind })
        {
            foreach (var actor in Cast.All.Where(a => eras.Contains(a.Name[^1..])))
                yield return change(actor);
        }
    }

    private static void Crowd(string file, Actor[] people, int row, int width = 190, int height = 250)
    {
        string all = string.Concat(people.Select((a, i) =>
            $"<g transform='translate({100 + width * (i % row)} {height * (i / row + 1) - 20})'>{a.Picture()}</g>"));
        Png.Save(Png.Svg(0, 0, width * row + 20, height * ((people.Length + row - 1) / row) + 10, all, Grass), file,
            .7f);
    }

    private static void Faces(string file)
    {
        const int width = 1900;
        string all = "";
        int x = 8, y = 8, tall = 0;
        foreach (var (name, drawing, w, h) in Portraits.All().Where(p => p.Height <= 256))
        {
            if (x + w > width)
                (x, y, tall) = (8, y + tall + 8, 0);
            all += $"<g id='{name}' transform='translate({x} {y})'>{drawing}</g>";
            (x, tall) = (x + w + 8, Math.Max(tall, h));
        }

        Png.Save(Png.Svg(0, 0, width, y + tall + 8, all, "#b8a8c8"), file, .5f);
    }

    /// <summary>Every manager at the moment of his first blow, with his effect, as large as in battle.</summary>
    private static void Skills(string art, string file)
    {
        const int row = 3, width = 620, height = 330;
        var player = new RigPlayer(art);
        using var sheet = new Sheet(width * row, height * 6, Grass);
        for (int i = 0; i < Cast.Heroes.Length; i++)
        {
            string who = $"instructor_{i + 1}", skill = $"skill_{101 + i}";
            double blow = player.Events(who, "default", "Attack_Skill").First(e => e.Name == "Hit0").Time;
            float x = width * (i % row) + 170, y = height * (i / row) + 270;
            bool far = Cast.Heroes[i].Hold is "bow" or "pistols" or "crossbow" or "javelin" or "throw";
            sheet.Draw(player, who, "Attack_Skill", blow + .04, x, y, .95f);
            sheet.Draw(player, skill, "Hit0", far ? .22 : .14, far ? x + 270 : x, y - Effect.UnitAboveGround, 1);
        }

        sheet.Save(file);
    }

    private static void AllEffects(string art, string file)
    {
        var player = new RigPlayer(art);
        string[] names =
        [
            "normal", "niuzai_star", "orlunde", "jiqiren", "caspery", "noctarn", "shengqishi", "monster_boom",
            "jiasu", "faint", "guide_finger", "攻击特效", "狂暴特效", "撞击", "击中特效_弩车", "特效_训练位升级",
            "特效_建筑升级", "训练加速特效",
        ];
        using var sheet = new Sheet(1800, 1130, Grass);
        for (int i = 0; i < names.Length; i++)
            sheet.Draw(player, names[i], "Play", .24, 100 + i % 9 * 200, 110 + i / 9 * 210, 1);
        var stills = Effects.Stills().ToList();
        for (int i = 0; i < stills.Count; i++)
            sheet.Draw(stills[i].Drawing.ToString(), 60 + i % 15 * 120, 500 + i / 15 * 130,
                stills[i].Name.StartsWith("light", StringComparison.Ordinal) ? .28f : .9f);
        var bits = stills.ToDictionary(s => s.Name, s => s.Drawing.ToString());
        for (int i = 0; i < Emitter.All.Length; i++)
        {
            foreach (var p in Emitter.All[i].At(.7))
                sheet.Draw(bits[p.Picture], 100 + i * 160 + (float)p.X * .4f, 1010 + (float)p.Y * .4f,
                    (float)p.Size * .5f, (float)p.Turn, (float)p.Fade);
        }

        for (int i = 0; i < DamageNumbers.Kinds.Length; i++)
        {
            var (text, colour, critical) = DamageNumbers.Kinds[i];
            if (critical)
                sheet.Draw(bits["crit_mark"], 12 + i * 190, 852, .7f);
            DamageNumbers.Draw(sheet.Canvas, text, colour, 100 + i * 190, 870);
        }

        sheet.Save(file);
    }

    /// <summary>A picture that figures, effects and drawings are put on.</summary>
    private sealed class Sheet : IDisposable
    {
        private readonly SKBitmap bitmap;

        public Sheet(int width, int height, string colour)
        {
            bitmap = new SKBitmap(width, height);
            Canvas = new SKCanvas(bitmap);
            Canvas.Clear(SKColor.Parse(colour));
        }

        public SKCanvas Canvas { get; }

        public void Draw(RigPlayer player, string figure, string motion, double time, float x, float y, float scale)
        {
            Canvas.Save();
            Canvas.Translate(x, y);
            Canvas.Scale(scale);
            player.Draw(Canvas, figure, "default", motion, time);
            Canvas.Restore();
        }

        public void Draw(string drawing, float x, float y, float scale, float turn = 0, float fade = 1)
        {
            using var svg = new Svg.Skia.SKSvg();
            svg.FromSvg(Png.Svg(-220, -220, 440, 440, Invariant($"<g opacity='{fade:0.##}'>{drawing}</g>")));
            Canvas.Save();
            Canvas.Translate(x, y);
            Canvas.RotateDegrees(turn);
            Canvas.Scale(scale);
            Canvas.Translate(-220, -220);
            Canvas.DrawPicture(svg.Picture);
            Canvas.Restore();
        }

        public void Save(string file) => Png.Save(bitmap, file);

        public void Dispose()
        {
            Canvas.Dispose();
            bitmap.Dispose();
        }
    }
}
