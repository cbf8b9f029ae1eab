using Kelvory.Art.HomeMaps;
using SkiaSharp;

namespace Kelvory.Art.Sheets;

/// <summary>
/// Five quite different windows made of skin parts only: the model for spacing and type sizes. Side margin 50, padding
/// 40, gap between rows 14; title 46, body 34 to 38, small 28, buttons 40.
/// </summary>
public static class ModelWindows
{
    private const float Left = 50, Wide = 980;

    public static readonly (string Name, Action<Mock> Draw)[] All =
    [
        ("shop", Shop), ("manager", Manager), ("tasks", Tasks), ("mail", Mail), ("victory", Victory),
    ];

    private static void Shop(Mock m)
    {
        ModelScreens.Status(m, 60);
        m.Window("商店", Left, 220, Wide, 1480);

        // the offer of the day
        m.Part("ty_cardpurple", 90, 290, 900, 330)
            .Svg(MapPeople.Draw("女武神"), 246, 566, 1.25f, new SKRect(106, 306, 396, 560));
        m.Part("tag_red", 84, 306, 190, 62).Text("-60%", 168, 350, 38, align: .5f);
        m.Text("女武神登场礼包", 420, 362, 46).Slot("purple", "card_epic", "x1", 420, 386)
            .Slot("blue", "jewel", "300", 556, 386).Slot("green", "coin", "2小时", 692, 386);
        m.Text("剩余 23:14:09", 124, 594, 30).Button("yellow", "680", 700, 514, 264, 92, "jewel");

        // chests
        (float X, string Name, string Icon, string Colour, string Key)[] chests =
            [(90, "白银宝箱", "chest_rare", "blue", "old_key"), (548, "黄金宝箱", "chest_legend", "gold", "key")];
        foreach (var (x, name, icon, colour, key) in chests)
        {
            m.Part("panel_inner", x, 646, 442, 392).Part($"ribbon_{colour}", x + 56, 630, 330, 88)
                .Text(name, x + 221, 684, 36, align: .5f).Icon(icon, x + 126, 718, 190);
            m.Button("green", "1", x + 24, 922, 190, 96, key).Button("yellow", "10连", x + 228, 922, 190);
        }

        m.Part("dot_red", 282, 912);

        // coins for jewels
        (string Icon, string Time, string Price)[] coins =
            [("coin", "2小时", "免费"), ("coin_pile_1", "8小时", "60"), ("coin_pile_3", "24小时", "150")];
        m.Text("金币", 94, 1096, 38, Mock.Dark).Part("line", 190, 1080, 800, 6);
        for (int k = 0; k < coins.Length; k++)
        {
            float x = 90 + k * 306;
            m.Part("row", x, 1116, 288, 360).Part("ty_item_base_blue", x + 54, 1134, 180, 176)
                .Icon(coins[k].Icon, x + 84, 1152, 120);
            m.Text(coins[k].Time, x + 144, 1350, 40, Mock.Dark, .5f);
            m.Button(k == 0 ? "green" : "yellow", coins[k].Price, x + 20, 1368, 248, 90, k == 0 ? null : "jewel");
        }

        m.Part("burst_red", 894, 1096).Text("x2", 960, 1176, 44, align: .5f);
        Menu(m, 1510, ["礼包", "宝箱", "钻石", "金币"], 3);
    }

    /// <summary>The row of tabs at the foot of a window.</summary>
    private static void Menu(Mock m, float y, string[] names, int on)
    {
        float w = 900f / names.Length;
        for (int k = 0; k < names.Length; k++)
        {
            m.Part(k == on ? "ty_selectImg" : "ty_unselectImg", 90 + k * w, y + 30, w - 10, 96);
            m.Text(names[k], 85 + k * w + w / 2, y + 90, 36, k == on ? Mock.White : "#f3dcb8", .5f);
        }
    }

    private static void Manager(Mock m)
    {
        m.Part("panel_dark", Left, 120, Wide, 1660);
        m.Part("ty_cardorange", 84, 154, 912, 720).Part("rays", 220, 170);
        m.Svg(MapPeople.Draw("Orlunde"), 540, 756, 2.3f, new SKRect(100, 170, 980, 800));
        m.Part("quality_orange", 110, 180, 150, 64).Text("S级", 185, 225, 38, align: .5f)
            .Icon("line_shield_green", 876, 176, 96);
        m.Text("奥伦德", 540, 852, 50, align: .5f);
        for (int k = 0; k < 5; k++)
            m.Icon(k < 3 ? "manager_icn_star01" : "manager_icn_star04", 378 + k * 66, 876, 60);
        m.Part("btn_round_blue", 70, 440).Icon("arrow_left", 92, 464, 46).Part("btn_round_blue", 918, 440)
            .Icon("arrow_right", 942, 464, 46);

        m.Part("bar_back", 120, 956, 840, 44).Part("bar_yellow", 124, 960, 560, 36)
            .Text("Lv.45   128/180", 540, 991, 34, align: .5f);
        (float X, string Icon, string Name, string Value)[] values =
            [(90, "攻击", "攻击", "3,420"), (394, "生命", "生命", "28.6K"), (698, "aii_icn_goldup", "收入", "+85%")];
        foreach (var (x, icon, name, value) in values)
        {
            m.Part("row", x, 1022, 290, 128).Icon(icon, x + 16, 1044, 76).Text(name, x + 106, 1074, 28, Mock.Soft)
                .Text(value, x + 106, 1118, 38, Mock.Dark);
        }

        m.Text("技能", 94, 1208, 38);
        (string Icon, string Name, string Effect)[] skills =
        [
            ("skill_magic_swirl", "时光飞逝 Lv.3", "友军攻击速度提高 24%，持续 6 秒"),
            ("skill_frozen_orb", "寒冰法球 Lv.2", "冻结前方敌人 1.5 秒"),
            ("skill_lightning_storm", "雷暴", "升到 4 星后学会"),
        ];
        for (int k = 0; k < skills.Length; k++)
        {
            float y = 1226 + k * 134;
            m.Part(k == 2 ? "row_done" : "row", 90, y, 900, 122)
                .Icon(skills[k].Icon, 108, y + 12, 92);
            m.Text(skills[k].Name, 220, y + 52, 36, Mock.Dark);
            m.Text(skills[k].Effect, 220, y + 94, 28, Mock.Soft);
            if (k == 2)
                m.Icon("locked", 906, y + 26, 62);
        }

        m.Button("green", "1,250", 90, 1648, 440, 104, "rankcoin_arena").Button("yellow", "升星", 550, 1648, 440, 104)
            .Part("dot_red", 966, 1636).Part("btn_close", 966, 96);
    }

    private static void Tasks(Mock m)
    {
        m.Part("tab_off", 120, 236, 250, 90).Part("tab_on", 380, 236, 250, 90).Text("主线", 245, 296, 36, "#f3dcb8", .5f)
            .Text("每日", 505, 292, 40, align: .5f);
        m.Part("panel", Left, 310, Wide, 1380).Part("btn_close", 968, 286).Part("dot_red", 600, 232);

        // five chests on a bar of points
        m.Part("panel_inner", 90, 360, 900, 236).Part("bar_back", 130, 520, 820, 40)
            .Part("bar_green", 134, 524, 500, 32);
        for (int k = 0; k < 5; k++)
        {
            float x = 186 + k * 172;
            m.Icon(k < 2 ? "task_daily_box_open" : "task_daily_box", x, 392, 108).Part("bar_mark", x + 32, 516)
                .Text($"{(k + 1) * 20}", x + 54, 588, 28, Mock.Soft, .5f);
            if (k == 2)
                m.Part("dot_red", x + 92, 386);
        }

        (string Icon, string Name, string Have, float Share, string State)[] rows =
        [
            ("家园概览_战士1", "训练 30 名战士", "30/30", 1, "claim"), ("chest_rare", "打开 2 个宝箱", "1/2", .5f, "go"),
            ("sailboat", "完成 3 份订单", "1/3", .33f, "go"), ("crossed_swords", "赢得 5 场战斗", "2/5", .4f, "go"),
            ("calendar", "登录游戏", "1/1", 1, "done"), ("trophy", "挑战竞技场", "", 0, "locked"),
        ];
        for (int k = 0; k < rows.Length; k++)
        {
            float y = 616 + k * 172;
            var (icon, name, have, share, state) = rows[k];
            m.Part(state switch { "claim" => "row_claim", "done" => "row_done", _ => "row" }, 90, y, 900, 158);
            string quality = state == "locked" ? "grey" : k % 2 == 0 ? "green" : "blue";
            m.Part($"ty_item_base_{quality}", 106, y + 18, 112, 118).Icon(icon, 120, y + 31, 84);
            m.Text(name, 242, y + 60, 36, Mock.Dark);
            if (state == "locked")
                m.Text("家园等级 14 开放", 242, y + 108, 30, Mock.Soft).Icon("locked", 872, y + 38, 76);
            else
            {
                m.Part("bar_back", 242, y + 84, 380, 38)
                    .Part(share >= 1 ? "bar_green" : "bar_yellow", 246, y + 88, Math.Max(34, 372 * share), 30)
                    .Text(have, 432, y + 114, 28, align: .5f);
            }

            if (state == "claim")
            {
                m.Button("green", "领取", 760, y + 28, 210).Icon("jewel", 650, y + 34, 66)
                    .Text("20", 716, y + 104, 30, align: 1).Part("dot_red", 950, y + 18);
            }

            if (state == "go")
            {
                m.Button("yellow", "前往", 760, y + 28, 210).Icon("jewel", 650, y + 34, 66)
                    .Text("20", 716, y + 104, 30, align: 1);
            }

            if (state == "done")
                m.Part("stamp_done", 780, y + 32);
        }
    }

    private static void Mail(Mock m)
    {
        m.Window("邮件", Left, 300, Wide, 1320);
        (bool New, string Title, string From, string When, string? Gift)[] mails =
        [
            (true, "新时代的贺礼", "全营士兵", "今天", "wrapped_gift"), (true, "探险队凯旋", "斥候 卡斯佩里", "今天", "chest_fine"),
            (true, "每周竞技场奖励", "竞技场", "昨天", "trophy"), (false, "欢迎来到训练营", "军需官 穆拉", "3天前", null),
            (false, "小心那头猛犸", "爷爷", "5天前", null),
        ];
        for (int k = 0; k < mails.Length; k++)
        {
            float y = 370 + k * 186;
            var (unread, title, from, when, gift) = mails[k];
            m.Part(unread ? "row" : "row_done", 90, y, 900, 172)
                .Icon(unread ? "mail_icn_email2" : "mail_icn_email1", 116, y + 34, 104);
            m.Text(title, 250, y + 70, 38, Mock.Dark).Text(from, 250, y + 118, 30, Mock.Soft)
                .Text(when, 960, y + 146, 28, Mock.Soft, 1);
            if (gift != null)
                m.Part("ty_item_base_orange", 846, y + 14, 100, 104).Icon(gift, 862, y + 28, 68);
            if (unread)
                m.Part("dot_red", 204, y + 22);
        }

        m.Part("panel_inner", 90, 1312, 900, 92).Text("邮件保留 30 天", 540, 1369, 30, Mock.Soft, .5f);
        m.Button("red", "删除已读", 110, 1440, 410, 104).Button("green", "全部领取", 560, 1440, 410, 104);
    }

    private static void Victory(Mock m)
    {
        m.Dim(90).Part("rays", 220, 120).Icon("trophy", 400, 250, 280).Part("ribbon_red", 130, 530, 820, 170)
            .Text("战斗胜利", 540, 634, 84, "#fff3b0", .5f);
        for (int k = 0; k < 3; k++)
            m.Icon("star", 342 + k * 136, k == 1 ? 700 : 724, 120);
        m.Part("panel", 90, 880, 900, 560).Part("name_plate", 380, 850, 320, 66)
            .Text("关卡 2-7", 540, 896, 38, align: .5f);
        m.Slot("blue", "jewel", "30", 170, 950, 150).Slot("purple", "chips_epic", "5", 350, 950, 150)
            .Slot("green", "coin", "12.4M", 530, 950, 150).Slot("orange", "key", "1", 710, 950, 150);
        m.Part("panel_inner", 140, 1140, 800, 110).Icon("rankcoin", 176, 1160, 70)
            .Text("放置收入 每分钟", 264, 1210, 34, Mock.Dark).Text("24", 660, 1212, 40, Mock.Dark, .5f)
            .Icon("arrow_right", 712, 1168, 56).Text("27", 830, 1212, 46, "#8dea6a", .5f);
        m.Part("check_on", 366, 1290).Text("自动进入下一关", 444, 1334, 34, Mock.Dark);
        m.Button("blue", "返回", 120, 1490, 400, 116).Button("green", "下一关 (5)", 560, 1490, 400, 116);
    }
}
