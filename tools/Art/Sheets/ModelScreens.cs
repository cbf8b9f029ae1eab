using Kelvory.Art.Buildings;
using Kelvory.Art.Characters;
using Kelvory.Art.HomeMaps;
using Kelvory.Art.Scenery;
using SkiaSharp;

namespace Kelvory.Art.Sheets;

/// <summary>The home screen and a battle, put together to see how everything looks side by side.</summary>
public static class ModelScreens
{
    private static readonly (string Icon, string Text, bool Dot)[] left =
    [
        ("scroll", "任务", true), ("wrapped_gift", "礼包", true), ("calendar", "签到", false),
        ("image_circle", "转盘", false),
    ];

    private static readonly (string Icon, string Text, bool Dot)[] right =
        [("chest_epic", "宝箱", true), ("trophy", "竞技场", false), ("world_map", "探索", true), ("envelope", "邮件", true)];

    private static readonly (string Icon, string Text)[] menu =
        [("image_shop", "商店"), ("crown", "英雄"), ("castle", "基地"), ("crossed_swords", "战斗"), ("sailboat", "订单")];

    public static void Home(Mock m, int era)
    {
        using var map = MapPainter.View(Town.EraOf(era).LoadMap(), new(-18, 14.1), 12, Mock.Width, Mock.Height);
        m.Paint(map);
        m.Part("ty_item_base_blue", 22, 22, 150, 156)
            .Svg(Portrait("Caspery"), 34, 32, .49f, new SKRect(36, 34, 158, 148));
        m.Part("bar_back", 28, 156, 138, 36).Part("bar_green", 32, 160, 84, 28).Text("Lv.12", 97, 184, 28, align: .5f);
        Status(m, 200);
        for (int k = 0; k < left.Length; k++)
            Button(m, left[k], 24, 250 + k * 154);
        for (int k = 0; k < right.Length; k++)
            Button(m, right[k], 948, 170 + k * 154);

        m.Part("row_claim", 24, 1610, 620, 116).Icon("家园概览_战士1", 42, 1624, 80)
            .Text("训练 30 名战士", 142, 1666, 34, Mock.Dark)
            .Text("30/30", 142, 1706, 28, Mock.Soft).Icon("jewel", 530, 1630, 72);
        m.Part("menu_bar", 0, 1762, 1080, 158);
        for (int k = 0; k < menu.Length; k++)
        {
            bool on = k == 2;
            float x = 108 + 216 * k;
            if (on)
                m.Part("menu_on", x - 104, 1744, 208, 172);
            m.Icon(menu[k].Icon, x - (on ? 59 : 48), on ? 1738 : 1778, on ? 118 : 96)
                .Text(menu[k].Text, x, 1898, 34, align: .5f);
        }
    }

    /// <summary>What the player owns, on top of the screen.</summary>
    public static void Status(Mock m, float x)
    {
        foreach (var (icon, amount) in new[] { ("coin", "12.4M"), ("jewel", "1,280"), ("hero_coin", "356") })
        {
            m.Part("hud", x + 20, 40, 250, 60).Icon(icon, x, 28, 84).Text(amount, x + 166, 83, 36, align: .5f)
                .Icon("plus", x + 236, 46, 50);
            x += 296;
        }
    }

    private static void Button(Mock m, (string Icon, string Text, bool Dot) button, float x, float y)
    {
        m.Icon(button.Icon, x, y, 108).Text(button.Text, x + 54, y + 124, 30, align: .5f);
        if (button.Dot)
            m.Part("dot_red", x + 84, y - 4);
    }

    private static string Portrait(string name) => Portraits.All().First(p => p.Name == name).Drawing;

    public static void Battle(Mock m, BattleGround ground)
    {
        m.Svg(ground.Draw(), 0, 0);
        var fighters = new List<(string Who, float X, float Y, float Size, bool Enemy, string Motion)>
        {
            ("Caspery", 330, 1080, .95f, false, "attack"), ("Tolvane", 150, 1260, .95f, false, ""),
            ("Noctarn", 130, 1010, .95f, false, "attack"), ("mammoth", 830, 1180, 1.3f, true, ""),
            ("goblin", 640, 960, .62f, true, "attack"), ("goblin_archer", 930, 960, .62f, true, "attack"),
            ("wolf", 620, 1290, .8f, true, ""), ("wolf", 900, 1400, .8f, true, ""),
        };
        for (int k = 0; k < 3; k++)
        {
            fighters.Add(("warrior_1", 460, 1000 + k * 130, .62f, false, "attack"));
            fighters.Add(("guard_1", 270, 1180 + k * 110, .62f, false, ""));
        }

        foreach (var (who, x, y, size, enemy, motion) in fighters.OrderBy(f => f.Y))
        {
            m.Svg($"<g transform='scale({(enemy ? -1 : 1)} 1)'>{MapPeople.Draw(who, motion, .4)}</g>", x, y, size);
            m.Part("life_back", x - 48, y - 226 * size, 96, 22)
                .Part($"bar_{(enemy ? "red" : "green")}", x - 44, y - 226 * size + 4, enemy ? 58 : 80, 14);
        }

        m.Text("-1,280", 800, 860, 66, "#ffe14a", .5f).Text("Miss", 470, 930, 44, align: .5f);
        m.Part("hud", 330, 40, 420, 70).Text("关卡 1-7   0:42", 540, 90, 38, align: .5f);
        for (int k = 0; k < 5; k++)
        {
            float x = 62 + k * 196;
            string[] heroes = ["Caspery", "Noctarn", "Tolvane"];
            m.Part(k < 3 ? k == 1 ? "ty_item_base_purple" : "ty_item_base_blue" : "slot_empty", x, 1690, 176, 186);
            if (k < 3)
            {
                m.Svg(Portrait(heroes[k]), x + 14, 1702, .58f, new SKRect(x + 16, 1704, x + 160, 1848))
                    .Part("bar_back", x + 6, 1850, 164, 32).Part("bar_green", x + 10, 1854, 120, 24);
            }
            else
                m.Icon("locked", x + 52, 1740, 72);
        }
    }
}
