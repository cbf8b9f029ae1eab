using System.Text;
using Kelvory.Engine;
using Kelvory.Engine.Content;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Tests.Config;

public sealed class TableFileTests : LoopTest
{
    private const int Id = 0x00020000;

    private static readonly byte[] Header = [6, 0, 0, 0, .. "TABTOY"u8, 4, 0, 0, 0];

    private readonly string realContent = Assets.Folder;
    private readonly DirectoryInfo scratch = Directory.CreateTempSubdirectory("kelvory-");

    public static TheoryData<byte[]?, string> DamagedFiles => new()
    {
        { null, "The file is missing" },
        { [], "Out of struct bound at byte 0" },
        { Header, "The table ItemData is missing" },
        { Items(Row(Id, 1)), "The table RewardData is missing" },
        { Bytes("TABLES", 4), "Invalid tabtoy file" },
        { Bytes("TABTOY", 5), "Invalid tabtoy version" },
        { Items(Row(Id, 1), Row(Id, 2))[..^1], "Out of struct bound at byte 50, in row 2 of ItemData" },
        { Items(Row(Id, (short)1), Row(Id, 2)), "Out of struct bound at byte 42, in row 1 of ItemData" },
        { Items(Row(0x00080002, -1)), "Out of struct bound at byte 46, in row 1 of ItemData" },
        { Items(Row(0x000B0020, 0)), "Invalid tag type at byte 42, in row 1 of ItemData" },
        { Items(Row(0x00700020, 0, 0)), "Invalid tag type" },
        { Bytes(Header, 0x006F0000, "ItemData", int.MaxValue), "Out of struct bound" },
        { Bytes(Header, 0x006F0000, "Unknown", 1, 99), "Out of struct bound" },
    };

    public override void Dispose()
    {
        Assets.Folder = realContent;
        scratch.Delete(recursive: true);
        base.Dispose();
    }

    [Theory]
    [MemberData(nameof(DamagedFiles))]
    public void Damage_is_located_in_the_log_and_stops_the_start_with_words_for_the_player(byte[]? file, string logged)
    {
        Assets.Folder = scratch.FullName;
        if (file != null)
            File.WriteAllBytes(Assets.PathOf(TableManager.Address), file);

        var stop = Assert.Throws<DamagedContentException>(TableManager.It.InitAllTable);

        ExpectError($"tabledata: {logged}");
        Assert.Contains("install the game again", stop.Message);
        Assert.False(TableManager.It.IsLoaded);
    }

    [Fact]
    public void What_a_reader_does_not_know_is_skipped()
    {
        byte[] unknownColumns = Row(0x00030040, 1, 2, 0x006C0041, "text", 0x006F0042, 1, Row(Id, 9), Id, 7);
        byte[] strayBytes = Row(Id, 8, (short)0);

        var table = Read(
            Header, 12345, Entry("Unknown", Row(Id, 1)),
            Entry("ItemData", unknownColumns, strayBytes, Row()), (short)0);

        Assert.Equal([7, 8, 0], table.ItemData.Select(item => item.ID));
        Assert.Equal("", table.ItemData[2].NameKey);
    }

    [Fact]
    public void Lists_append_and_the_later_of_two_values_or_keys_counts()
    {
        const int payType = 0x006E0005;
        var table = Read(
            Header,
            Entry("ShopData", Row(Id, 9, Id, 1)),
            Entry("ShopData", Row(payType, 4, Id, 1, payType, 77, 0x00080001, 1, new byte[] { 0xFF })),
            Entry("ItemData", Row(Id, 1)));

        table.IndexData("ShopData");

        Assert.Equal([1, 1], table.ShopData.Select(row => row.ID));
        Assert.Equal([PayType.IAP, (PayType)77], table.ShopDataByID[1].PayType);
        Assert.Equal("\uFFFD", table.ShopDataByID[1].Name);
        Assert.Empty(table.ItemDataByID);
    }

    [Theory]
    [InlineData(false, @"1\n2")]
    [InlineData(true, "1\n2")]
    public void A_row_without_a_table_can_be_read_and_new_lines_are_converted_on_request(bool convert, string expected)
    {
        var reader = new TableReader(Row(0x00080004, @"1\n2")) { ConvertNewLine = convert };
        Assert.Equal(expected, reader.ReadStruct<BuildingUnlockData>().NeedSpendCoin);
    }

    [Fact]
    public void Readers_of_one_stream_share_its_position_and_each_stops_at_its_bound()
    {
        var file = new TableReader(new MemoryStream(Bytes([1, 2, 3])), bound: 8);
        var row = new TableReader(file, bound: 4);
        Assert.Equal(1, row.ReadInt32());
        Assert.Throws<InvalidDataException>(() => row.ReadInt32());
        Assert.Equal(2, file.ReadInt32());
        Assert.False(file.ReadTag(out _));
    }

    [Fact]
    public void The_games_of_one_process_share_one_reading()
    {
        TableManager.It.InitAllTable();
        var first = TableManager.It.table;

        Loop.Reset();
        Assert.False(TableManager.It.IsLoaded);
        TableManager.It.InitAllTable();

        Assert.Same(first, TableManager.It.table);
    }

    private static Table Read(params object[] parts)
    {
        var table = new Table();
        table.Deserialize(new TableReader(Bytes(parts)));
        return table;
    }

    private static byte[] Items(params byte[][] rows) => Bytes(Header, Entry("ItemData", rows));

    private static byte[] Entry(string name, params byte[][] rows) => Bytes([0x006F0000, name, rows.Length, .. rows]);

    private static byte[] Row(params object[] fields) => Bytes(Bytes(fields).Length, Bytes(fields));

    private static byte[] Bytes(params object[] parts) =>
    [
        .. parts.SelectMany(part => part switch
        {
            int whole => BitConverter.GetBytes(whole),
            short half => BitConverter.GetBytes(half),
            string text => Bytes(text.Length, Encoding.ASCII.GetBytes(text)),
            _ => (byte[])part,
        }),
    ];
}
