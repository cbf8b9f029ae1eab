namespace Kelvory.Game.Battle.Formation;

/// <summary>The formation editor's cards and figures, which are made once and used again in every battle.</summary>
public sealed class prepare_battle : Component
{
    private const int FigureCount = 5;

    private readonly Queue<PB_battle_map_person_drag> unusedObjects = [];

    /// <summary>The template of a card.</summary>
    public PB_click_instructor PB_click_instructor { get; set; } = null!;

    /// <summary>The template of a figure.</summary>
    public PB_battle_map_person_drag PB_battle_map_person_drag { get; set; } = null!;

    /// <summary>All cards, in the order of the list.</summary>
    public List<PB_click_instructor> _waitUseClickInstructor { get; } = [];

    /// <summary>The figures that stand on the field.</summary>
    public List<PB_battle_map_person_drag> PlacedFigures { get; } = [];

    public void Fill(SceneObject cardList)
    {
        for (int i = 0; i < BattleModel.s_constructorMaxNum; i++)
        {
            var card = PB_click_instructor.Copy(cardList);
            card.Init();
            _waitUseClickInstructor.Add(card);
        }

        for (int i = 0; i < FigureCount; i++)
        {
            var figure = PB_battle_map_person_drag.Copy(Object);
            figure.Init(this);
            BackDragPerson(figure);
        }
    }

    /// <summary>An idle figure, now active below the container; null if all are in use.</summary>
    public PB_battle_map_person_drag? GetNoUseDragPerson(SceneObject container)
    {
        if (!unusedObjects.TryDequeue(out var figure))
        {
            Log.Error("没有合适的了？？？");
            return null;
        }

        figure.Object.Parent = container;
        (figure.Object.LocalScale, figure.Object.Active) = (Vector2.One, true);
        PlacedFigures.Add(figure);
        return figure;
    }

    /// <summary>Hides a figure and keeps it for later. One that is idle already is left alone.</summary>
    public void BackDragPerson(PB_battle_map_person_drag figure)
    {
        if (unusedObjects.Contains(figure))
            return;
        figure.Object.Active = false;
        PlacedFigures.Remove(figure);
        unusedObjects.Enqueue(figure);
    }
}
