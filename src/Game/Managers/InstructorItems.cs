namespace Kelvory.Game.Managers;

/// <summary>The item ids that belong to heroes.</summary>
public static class InstructorItems
{
    private const int CardBase = 1100;
    private const int UniversalChipBase = 994;

    public static bool IsCard(int itemId) => itemId is >= 1101 and <= 1199;

    /// <summary>Whether the item is a chip of one hero. Universal chips are not.</summary>
    public static bool IsChip(int itemId) => itemId is >= 1001 and <= 1099;

    public static int CardOf(int instructorId) => CardBase + instructorId;

    public static int ChipOf(int instructorId) => InstructorRows.Base(instructorId).ManagerChipID;

    /// <summary>The chip that can be exchanged for the chips of any hero of this one's quality.</summary>
    public static int UniversalChipOf(int instructorId) =>
        UniversalChipBase + InstructorRows.Base(instructorId).Quality;
}
