using Kelvory.Engine.Storage;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Soundness;

/// <summary>Decides whether all of a copy of the game is readable and plausible.</summary>
public sealed class SaveCheck
{
    private const string LevelKey = "MainFactory/FactoryLevel";

    /// <summary>The first segment of the tutorial ends below this home level.</summary>
    private const int LevelPastFirstSegment = 3;

    private readonly Document copy;
    private readonly Inspection inspection = new();
    private readonly List<string> faults = [];

    /// <param name="copy">The copy to check; it is not changed.</param>
    /// <param name="earlier">Another copy. If this one was saved from it, no key or field may be lost.</param>
    public SaveCheck(Document copy, Document? earlier = null)
    {
        this.copy = copy;
        Mended = copy.Copy();
        // The start refuses a later version's game untouched; its types are unknown here.
        if (SaveMgr.IsOfNewerVersion(copy))
            return;

        inspection.Mend(Mended, SaveStamp.Key, typeof(SaveStamp));
        inspection.Mend(Mended, SaveModel.Key, typeof(SaveModel));
        foreach (var cell in SaveCatalog.Cells)
            inspection.Mend(Mended, cell.save_key, cell.ValueType, cell.Bounds);
        faults.AddRange(inspection.Faults);
        if (earlier != null && Follows(earlier) && new SaveCheck(earlier) is { IsSound: true } before)
            FindLosses(before);
        MendWhatWouldRestartTheGame();
    }

    public bool IsSound => faults.Count == 0;

    /// <summary>Names the first few values that are wrong.</summary>
    public string Report => string.Join(", ", faults.Take(5));

    /// <summary>All that can be read of the copy. What was wrong is left out and takes its default.</summary>
    public Document Mended { get; }

    private int Step => Mended.Load(SaveModel.Key, default(Progress)).guide_index;

    private bool Follows(Document earlier)
    {
        var (now, then) = (SaveStamp.Of(copy), SaveStamp.Of(earlier));
        return !copy.Has(SaveStamp.Key)
            || (now.Owner == then.Owner && now.Writer == then.Writer && now.Revision > then.Revision);
    }

    private void FindLosses(SaveCheck before)
    {
        // A cell that holds null is stored by removing its key.
        var lasting = SaveCatalog.Cells.Where(cell => !cell.StartsAsNull).Select(cell => cell.save_key);
        faults.AddRange(lasting.Append(SaveModel.Key).Append(SaveStamp.Key)
            .Where(key => before.copy.Has(key) && !copy.Has(key)));
        faults.AddRange(inspection.FieldsLostSince(before.inspection));
        // A game that was left at an early step has begun again, with an empty base.
        if (before.Step <= Startup.LastRestartedStep)
            return;
        if (Step <= Startup.LastRestartedStep)
            faults.Add(nameof(SaveModel.guide_index));
        foreach (var cell in SaveCatalog.Cells)
            faults.AddRange(cell.LastingPartsIn(before.Mended).Except(cell.LastingPartsIn(Mended)));
    }

    /// <summary>
    /// The start-up takes a game without a version for a new one, and restarts one with an early step.
    /// </summary>
    private void MendWhatWouldRestartTheGame()
    {
        if (Step <= Startup.LastRestartedStep && Mended.Load(LevelKey, 0) >= LevelPastFirstSegment)
        {
            faults.Add(nameof(SaveModel.guide_index));
            var model = Mended.Load(SaveModel.Key, new SaveModel());
            model.guide_index = Startup.FirstStepOfFreePlay;
            Mended.Save(SaveModel.Key, model);
        }

        if (Mended.Has(SaveModel.Key) && !Version.TryParse(Mended.Load(SaveMgr.VersionKey, ""), out _))
        {
            faults.Add(SaveMgr.VersionKey);
            Mended.Save(SaveMgr.VersionKey, Application.Version);
        }
    }

    private readonly record struct Progress(int guide_index);
}
