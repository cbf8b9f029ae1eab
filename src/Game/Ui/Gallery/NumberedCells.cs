using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Ui.Gallery;

/// <summary>Fills the list or the ring on or below its object with the numbers from 1.</summary>
public sealed class NumberedCells : Component
{
    private const float LitScale = 1.3f;

    public int count = 20;

    private Task spinning = Task.CompletedTask;

    /// <summary>Lets a light run round the ring and stop anywhere.</summary>
    public void Spin()
    {
        if (spinning.IsCompleted)
            (spinning = Object.GetBelow<RingLayout>()!.RewardAnim(Chance.Range(0, count), Light)).Forget();
    }

    protected override void OnCreate()
    {
        int[] numbers = [.. Enumerable.Range(1, count)];
        Object.GetBelow<LoopGridLayout>()?.InitDatas(numbers);
        Object.GetBelow<RingLayout>()?.InitDatas(numbers);
    }

    private static void Light(LoopGridLayout.ItemUI lit)
    {
        foreach (var cell in lit.GO.Parent!.Children)
            cell.LocalScale = new Vector2(cell == lit.GO ? LitScale : 1);
    }
}
