namespace Kelvory.Game.Ui.Panels;

/// <summary>Only the templates that are listed, for a component that has some of its own.</summary>
[Record]
public sealed class PrefabContainer : PrefabListContainer;
