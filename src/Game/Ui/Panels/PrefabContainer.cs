namespace Kelvory.Game.Ui.Panels;

/// <summary>A list of templates only, for a component that has some of its own.</summary>
[Record]
public sealed class PrefabContainer : PrefabListContainer;
