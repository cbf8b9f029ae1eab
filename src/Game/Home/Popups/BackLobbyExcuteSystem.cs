namespace Kelvory.Game.Home.Popups;

/// <summary>The queue of offers and notices that wait for the home screen.</summary>
public sealed class BackLobbyExcuteSystem : BackContentExcuteSystem<HomeContent>;
