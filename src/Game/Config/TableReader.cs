using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Text;

namespace Kelvory.Game.Config;

/// <summary>
/// Decodes the table file. Every value follows a tag that names its type and column, so a row may leave columns out and
/// a reader skips those it does not know. Damage raises <see cref="InvalidDataException"/>.
/// </summary>
public sealed class TableReader
{
    public const string FileMark = "TABTOY";
    public const uint FileVersion = 4;

    /// <summary>Introduces a table: a list of rows in column 0.</summary>
    public const uint TableTag = (uint)RowList << 16;

    private const int ListOffset = 100;
    private const FieldType RowList = ListOffset + FieldType.Struct;

    private readonly Source source;

    /// <summary>No read passes this position: the end of the row being read, else of the file.</summary>
    private readonly long boundPos;

    public TableReader(byte[] data) => (source, boundPos) = (new Source(data), data.Length);

    /// <summary>
    /// Reads the rest of the stream into memory. Positions are relative to the stream's current position.
    /// </summary>
    public TableReader(Stream stream, long bound = long.MaxValue)
        : this(RestOf(stream)) => boundPos = Math.Min(bound, boundPos);

    /// <summary>A reader for one row. It shares the position of its parent and cannot read further than that.</summary>
    public TableReader(TableReader parent, long bound) =>
        (source, boundPos, ConvertNewLine) = (parent.source, Math.Min(bound, parent.boundPos), parent.ConvertNewLine);

    /// <summary>The next byte to be read; after a failure, where it failed.</summary>
    public int Position { get => source.Position; private set => source.Position = value; }

    /// <summary>Whether a backslash and an n in a text are read as a new line.</summary>
    public bool ConvertNewLine { get; set; }

    public bool IsDataEnough(uint size) => size <= boundPos - Position;

    public void ValidateDataBound(uint size)
    {
        if (!IsDataEnough(size))
            throw new InvalidDataException("Out of struct bound");
    }

    /// <summary>Advances by this many bytes and returns them.</summary>
    public ReadOnlySpan<byte> ConsumeData(uint size)
    {
        ValidateDataBound(size);
        var bytes = source.Bytes.AsSpan(Position, (int)size);
        Position += bytes.Length;
        return bytes;
    }

    public void ReadHeader()
    {
        if (ReadString() != FileMark)
            throw new InvalidDataException("Invalid tabtoy file");
        if (ReadUInt32() != FileVersion)
            throw new InvalidDataException("Invalid tabtoy version");
    }

    /// <summary>False at the end of the row or file.</summary>
    public bool ReadTag(out uint tag)
    {
        bool found = IsDataEnough(sizeof(uint));
        tag = found ? ReadUInt32() : 0;
        return found;
    }

    public short ReadInt16() => BinaryPrimitives.ReadInt16LittleEndian(ConsumeData(sizeof(short)));

    public int ReadInt32() => BinaryPrimitives.ReadInt32LittleEndian(ConsumeData(sizeof(int)));

    public long ReadInt64() => BinaryPrimitives.ReadInt64LittleEndian(ConsumeData(sizeof(long)));

    public ushort ReadUInt16() => BinaryPrimitives.ReadUInt16LittleEndian(ConsumeData(sizeof(ushort)));

    public uint ReadUInt32() => BinaryPrimitives.ReadUInt32LittleEndian(ConsumeData(sizeof(uint)));

    public ulong ReadUInt64() => BinaryPrimitives.ReadUInt64LittleEndian(ConsumeData(sizeof(ulong)));

    public float ReadFloat() => BinaryPrimitives.ReadSingleLittleEndian(ConsumeData(sizeof(float)));

    public double ReadDouble() => BinaryPrimitives.ReadDoubleLittleEndian(ConsumeData(sizeof(double)));

    public bool ReadBool() => ConsumeData(1)[0] != 0;

    public string ReadString()
    {
        string text = Encoding.UTF8.GetString(ConsumeData(ReadUInt32()));
        return ConvertNewLine ? text.Replace(@"\n", "\n") : text;
    }

    /// <summary>A number that names no member is kept as it is.</summary>
    public T ReadEnum<T>()
        where T : struct, Enum => Unsafe.BitCast<int, T>(ReadInt32());

    /// <summary>Reads one row and continues at its end, skipping whatever the row left unread.</summary>
    public T ReadStruct<T>()
        where T : ITableSerializable, new()
    {
        uint size = ReadUInt32();
        ValidateDataBound(size);
        int end = Position + (int)size;
        var row = new T();
        row.Deserialize(new TableReader(this, end));
        Position = end;
        return row;
    }

    /// <summary>Reads a count and appends this many rows.</summary>
    public void ReadStruct<T>(List<T> rows)
        where T : ITableSerializable, new()
    {
        for (uint left = ReadUInt32(); left > 0; left--)
            rows.Add(ReadStruct<T>());
    }

    /// <summary>Skips the value that follows a tag.</summary>
    public void SkipFiled(uint tag)
    {
        var type = (FieldType)(tag >> 16);
        if (type != RowList)
        {
            ConsumeData(SizeOfNext(type is > (FieldType)ListOffset and < RowList ? type - ListOffset : type));
            return;
        }

        for (uint left = ReadUInt32(); left > 0; left--)
            ConsumeData(ReadUInt32());
    }

    private static byte[] RestOf(Stream stream)
    {
        using var rest = new MemoryStream();
        stream.CopyTo(rest);
        return rest.ToArray();
    }

    private uint SizeOfNext(FieldType type) => type switch
    {
        FieldType.Bool => 1,
        FieldType.Int16 or FieldType.UInt16 => 2,
        FieldType.Int32 or FieldType.UInt32 or FieldType.Float or FieldType.Enum => 4,
        FieldType.Int64 or FieldType.UInt64 or FieldType.Double => 8,
        FieldType.String => ReadUInt32(),
        _ => throw new InvalidDataException("Invalid tag type"),
    };

    private sealed class Source(byte[] bytes)
    {
        public byte[] Bytes => bytes;

        public int Position { get; set; }
    }
}
