using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Shell.Previews;

/// <summary>Runs the base on a test record instead of the player's.</summary>
public sealed class TestFactory : Component
{
    public string testFactoryKey = "test";

    public void Enter() => GameControl.It.FactoryData = new FactoryData(testFactoryKey) { Coin = { Value = 100 } };
}
