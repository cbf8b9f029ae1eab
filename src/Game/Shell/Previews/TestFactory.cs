using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Shell.Previews;

/// <summary>Puts a factory record in play that is not the player's.</summary>
public sealed class TestFactory : Component
{
    public string testFactoryKey = "test";

    public void Enter() => GameControl.It.FactoryData = new FactoryData(testFactoryKey) { Coin = { Value = 100 } };
}
