namespace Kelvory.Game.Areas;

/// <summary>The fixed graph of the areas: where people go on to from each, and which waiting lines it owns.</summary>
public sealed partial class ProductLine : SingleTon<ProductLine>
{
    public enum NodeType
    {
        None = 0,
        Res = 1,
        QueueArea = 2,
        WorkArea = 3,
        IndentCenter = 4,
    }

    public IReadOnlyList<Line> lines { get; } = [new([11, 21, 31]), new([12, 22, 32])];

    public IReadOnlyList<Node> nodes { get; } =
    [
        Work(881), Work(891), Work(1, 1, 2, 3, 4), Work(161, 161), Work(151, 151), Work(141, 141), Work(131, 131),
        Work(21, 21), Work(31, 31), Work(41, 41), Work(22, 22), Work(32, 32), Work(42, 42),
        Work(23, 23), Work(33, 33), Work(43, 43), Work(121), Work(10), Work(11, 11, 12, 13), Work(191),
        Work(101, 101, 102, 103), Work(91, 91), Work(201), Work(211),
    ];

    public IReadOnlyList<Connect> connects { get; private set; } = [];

    /// <summary>The fallback routes that people take while the next area is not built.</summary>
    public IReadOnlyList<Connect> low_connects { get; private set; } = [];

    public Node? Get(NodeType nodeType, int id) =>
        nodes.FirstOrDefault(node => node.nodeType == nodeType && node.id == id);

    public List<Node> GetNext(NodeType nodeType, int id) => Follow(connects, Get(nodeType, id));

    public List<Node> GetLowNext(NodeType nodeType, int id) => Follow(low_connects, Get(nodeType, id));

    /// <summary>The source of the first connection that leads to this node.</summary>
    public List<Node> GetLast(NodeType nodeType, int id) =>
        [.. connects.FirstOrDefault(way => way.nextNode.Contains(Get(nodeType, id)))?.currentNode ?? []];

    /// <summary>Finds the line that an area lies on, and its index in it.</summary>
    public bool GetMachinePipe(int machineID, out int index, out List<int>? pipe)
    {
        pipe = lines.FirstOrDefault(line => line.nodes.Contains(machineID))?.nodes;
        index = pipe?.IndexOf(machineID) ?? 0;
        return pipe != null;
    }

    /// <summary>The area after this one on its line; -1 when there is none.</summary>
    public bool Next(int machineID, out int nextMachineID) => Beside(machineID, 1, out nextMachineID);

    /// <summary>The area before this one on its line; -1 when there is none.</summary>
    public bool Last(int machineID, out int lastMachineID) => Beside(machineID, -1, out lastMachineID);

    protected override void Init()
    {
        connects =
        [
            Way([881], [1]), Way([1], [10, 11]), Way([10], [11]), Way([11], [21, 22, 23]),
            Way([21], [31]), Way([22], [32]), Way([23], [33]),
            Way([31], [41]), Way([32], [42]), Way([33], [43]),
            Way([41], [131]), Way([42], [141]), Way([43], [151]),
            Way([101], [91]), Way([121], [191]),
        ];
        low_connects = [Way([21, 22, 23, 31, 32, 33, 41, 42, 43, 131, 151, 141], [101])];
    }

    private static Node Work(int id, params int[] storages) => new(NodeType.WorkArea, id, storages);

    private static List<Node> Follow(IReadOnlyList<Connect> ways, Node? from) =>
        [.. ways.Where(way => way.currentNode.Contains(from)).SelectMany(way => way.nextNode)];

    private Connect Way(int[] from, int[] to) => new(WorkNodes(from), WorkNodes(to));

    private Node[] WorkNodes(int[] ids) => [.. ids.Select(id => Get(NodeType.WorkArea, id)!)];

    private bool Beside(int machineID, int step, out int neighbour)
    {
        GetMachinePipe(machineID, out int index, out var pipe);
        index += step;
        neighbour = pipe != null && index >= 0 && index < pipe.Count ? pipe[index] : -1;
        return neighbour != -1;
    }

    /// <param name="storages">The ids of its waiting lines.</param>
    public sealed record Node(NodeType nodeType, int id, IReadOnlyList<int> storages);

    public sealed record Connect(IReadOnlyList<Node> currentNode, IReadOnlyList<Node> nextNode, float time = 0);

    public sealed record Line(List<int> nodes);
}
