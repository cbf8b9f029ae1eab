using Kelvory.Game.Platform.Backend;

namespace Kelvory.Game.Tests.Persistence;

/// <summary>A backend that answers what the test says, when the test says so.</summary>
public sealed class HeldBackend : IBackend
{
    private readonly Queue<TaskCompletionSource<IBackend.Answer>> waiting = [];

    public List<IBackend.Request> Requests { get; } = [];

    /// <summary>If set, the answer to every request, given at once.</summary>
    public string? Standing { get; set; }

    public Task<IBackend.Answer> Send(IBackend.Request request)
    {
        var answer = new TaskCompletionSource<IBackend.Answer>();
        Requests.Add(request);
        waiting.Enqueue(answer);
        if (Standing != null)
            Answer(Standing);
        return answer.Task;
    }

    /// <summary>Answers the oldest request.</summary>
    public void Answer(string text) => waiting.Dequeue().SetResult(new IBackend.Answer(text));
}
