namespace Kelvory.Game.Platform.Channel;

/// <summary>Who has logged in, with the token that proves it to the services.</summary>
public sealed record ChannelUser(string Id, string Token)
{
    /// <summary>Safe for a log: it reveals neither the id nor the token.</summary>
    public override string ToString() => Fingerprint.Of(Id);
}
