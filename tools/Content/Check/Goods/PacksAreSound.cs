/*
 * Runs four unrelated groups of checks, one for each table, on the fixed ids, list lengths and
 * orderings that the packs, jars, codes and wheel rely on.
 */
namespace Kelvory.ContentTool.Check.Goods;

/// <summary>Hero packs, jewel jars, gift codes and the wheel fit what their windows assume.</summary>
public sealed class PacksAreSound : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var pack in tables["InstructorPackage"])
        {
            // Pack 7 must be sold as 4007, for example.
            faults.Require(pack.Int("ShopID") == 4000 + pack.Int("ID"), pack, "ShopID must be 4000 + ID");
            // One trigger is enough, and a sum of 0 means that neither is set.
            faults.Require(pack.Int("TriggerByInstructorID") + pack.Int("TriggerByOtherPackageID") > 0, pack,
                "nothing brings this pack");
        }

        faults.RequireCounting(tables["IndentJewelActiveData"], "ShopID", from: 5004);
        foreach (var jar in tables["IndentJewelActiveData"])
        {
            faults.Require(jar.List("IndentToJewelCount").Length == 3, jar,
                "three counts: easy, normal and hard order");
            faults.Require(jar.Int("InitJewelCount") < jar.Int("FinishJewelCount"), jar, "the jar is full at once");
        }

        foreach (var gift in tables["GiftBagData"].Where(gift => gift.Int("BagType") == 3))
        {
            string code = gift["Name"];
            // Digits are allowed, since only lower-case letters are refused: "VIP66" is just long
            // enough.
            faults.Require(code.Length is >= 5 and <= 22 && code.Contains("VIP") && !code.Any(char.IsLower), gift,
                "a code has 5 to 22 characters, in capitals, with VIP among them");
        }

        foreach (var wheel in tables["SpinData"])
        {
            // Text that isn't a whole number counts as 0, so the check goes on instead of
            // throwing.
            var weights = wheel.List("Weight").Select(weight => int.TryParse(weight, out int n) ? n : 0).ToList();
            weights.Sort();
            faults.Require(wheel.List("Reward").Length == 6 && weights.Count == 6, wheel,
                "six rewards and six weights");
            // After sorting, a tie for the smallest weight can only show in the first two: 1, 5, 5
            // passes, while 1, 1, 5 does not.
            faults.Require(weights is [var least, var next, ..] && least < next, wheel,
                "one smallest weight marks the guaranteed prize");
        }
    }
}
