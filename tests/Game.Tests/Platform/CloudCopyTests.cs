using System.IO.Compression;
using Kelvory.Engine.Storage;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Platform.Backend;

namespace Kelvory.Game.Tests.Platform;

public class CloudCopyTests
{
    // The line break is a raw one, as the backend keeps it.
    private const string Text = "{\"Version\":\"1.0\",\"name\":\"营长\n\\\"Ada\\\"\",\"MainFactory/Coin\":1500}";

    // Made from that text by other tools than ours.
    private const string Copy =
        "H4sIAAAAAAAAA6tWCkstKs7Mz1OyUjLUM1DSUcpLzE0Fcl5MWPpy6n6uGCXH"
        + "lMQYJaC4b2Jmnltickl+UaW+c34mUIOhqYFBLQDNCBGRQQAAAA==";

    [Fact]
    public void A_copy_is_gzip_in_Base64_with_the_digest_of_that_text()
    {
        Assert.Equal(Text, CloudCopy.DecompressBase64ToString(Copy));
        Assert.Equal("1b137b85bbfb6acc8cd140970ef18d0a", CloudCopy.Md5(Copy));

        // Header, checksum and length are fixed; the compressed bytes between them depend on the compressor.
        byte[] theirs = Convert.FromBase64String(Copy), ours = Convert.FromBase64String(CloudCopy.Pack(Text));
        Assert.Equal(theirs[..8], ours[..8]);
        Assert.Equal(theirs[^8..], ours[^8..]);
        Assert.Equal(Text, CloudCopy.DecompressBase64ToString(CloudCopy.Pack(Text)));
        Assert.Equal(("", ""), (CloudCopy.Pack(""), CloudCopy.DecompressBase64ToString("")));
    }

    [Theory]
    [InlineData(@"a\nb\t\u8425\uD83D\uDE00\/", "a\nb\t营😀/")]
    [InlineData(@"\""\\n\u0022\u005C", @"\""\\n\u0022\u005C")]
    public void Escapes_are_resolved_wherever_the_text_stays_the_same_document(string escaped, string resolved)
    {
        string json = $$"""{"name":"{{escaped}}"}""", sent = CloudCopy.ResolveEscapes(json);
        Assert.Equal($$"""{"name":"{{resolved}}"}""", sent);
        Assert.Equal(Document.Parse(json).Load<string>("name"), Document.Parse(sent).Load<string>("name"));
    }

    [Fact]
    public void A_copy_that_is_cut_off_anywhere_or_swells_beyond_reason_is_refused()
    {
        byte[] whole = Convert.FromBase64String(Copy);
        for (int length = 1; length < whole.Length; length++)
            AssertRefused(whole[..length]);

        using var swollen = new MemoryStream();
        using (var gzip = new GZipStream(swollen, CompressionLevel.Fastest))
            gzip.Write(new byte[CloudCopy.LargestText + 1]);
        AssertRefused(swollen.ToArray());

        static void AssertRefused(byte[] packed) => Assert.Throws<InvalidDataException>(
            () => CloudCopy.DecompressBase64ToString(Convert.ToBase64String(packed)));
    }

    [Fact]
    public void What_cannot_be_converted_stays_as_it_is() =>
        Assert.Equal(("?!", "text"), (Base64.Decode("utf-8", "?!"), Base64.Encode("no such encoding", "text")));
}
