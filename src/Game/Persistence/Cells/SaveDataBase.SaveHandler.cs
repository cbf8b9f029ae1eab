using Kelvory.Engine.Storage;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Soundness;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Cells;

public abstract partial class SaveDataBase
{
    /// <summary>Owns the save document: writes the cells and the model into it, and it to the disk.</summary>
    public static class SaveHandler
    {
        public const string FileName = "save.json";

        /// <summary>Seconds between two timed saves.</summary>
        public const float Interval = 30;

        private static readonly List<SaveDataBase> Cells = [];
        private static DocumentStore? store;
        private static double timer;

        static SaveHandler() => Loop.Restarted += Clear;

        /// <summary>Raised before each save, so that listeners can complete changes that are half done.</summary>
        public static event Action? Saving;

        /// <summary>Raised each time the file cannot be written.</summary>
        public static event Action? StoreFailed;

        /// <summary>Every cell of this run, in the order in which they were made and are written.</summary>
        public static IReadOnlyList<SaveDataBase> saveDatas => Cells;

        /// <summary>The document with its file, which is read at the first use.</summary>
        /// <exception cref="IOException">The file is there but cannot be opened; the next use tries again.</exception>
        public static DocumentStore Store => store ?? Open();

        /// <summary>Whether the file has been read; false as long as it cannot be opened.</summary>
        public static bool IsOpen => store != null;

        /// <summary>What was wrong with the saved game at this start, and which copy is played instead.</summary>
        public static Recovery Recovery { get; internal set; }

        /// <summary>Counts frame time and saves every 30 seconds of it.</summary>
        public static void AutoTickSave(float delta)
        {
            timer += delta;
            if (timer < Interval)
                return;
            timer = 0;
            Save();
        }

        /// <summary>
        /// Writes what has changed, cells and model at one and the same moment, and stores the file. What fails is
        /// logged and tried again by the next save.
        /// </summary>
        /// <returns>Whether the file now holds the whole game.</returns>
        public static bool Save()
        {
            Failures.Raise(Saving);
            int changesBefore = Store.Document.Changes;
            bool whole = true;
            foreach (var cell in Cells)
            {
                if (cell.need_save)
                    whole &= Write(cell);
            }

            var model = GameApp.GetModel<SaveModel>();
            model.WriteTo(Store.Document, cellsChanged: Store.Document.Changes != changesBefore);
            if (Store.Document.Changes != changesBefore)
                SaveStamp.Advance(Store.Document);
            return StoreFile() && whole;
        }

        /// <inheritdoc cref="Save"/>
        public static bool ForceSaveAll() => Save();

        /// <summary>
        /// Encodes the whole game and drops the result. This compiles the code that would otherwise be compiled in the
        /// frame of the first save.
        /// </summary>
        public static void Rehearse()
        {
            var document = new Document();
            foreach (var cell in Cells)
                cell.CopyInto(document);
            document.Save(SaveModel.Key, GameApp.GetModel<SaveModel>());
        }

        /// <summary>Writes the document as it stands to the disk. What fails is logged.</summary>
        /// <returns>Whether the file now holds it.</returns>
        public static bool StoreFile()
        {
            try
            {
                Store.Store();
                return true;
            }
            catch (IOException fault)
            {
                Log.Error($"{FileName} cannot be written: {fault.Message}");
                Failures.Raise(StoreFailed);
                return false;
            }
        }

        internal static void Add(SaveDataBase cell) => Cells.Add(cell);

        /// <summary>
        /// Returns the cells that the action creates. They are not registered, and are never written.
        /// </summary>
        internal static SaveDataBase[] CollectCells(Action create)
        {
            int before = Cells.Count;
            create();
            SaveDataBase[] created = [.. Cells[before..]];
            Cells.RemoveRange(before, created.Length);
            return created;
        }

        /// <summary>Continues without the disk: nothing more is saved in this run.</summary>
        internal static void LeaveDisk() => store = new DocumentStore(new MemoryFolder(), FileName);

        private static DocumentStore Open()
        {
            (store, Recovery) = LocalSave.Open(PlayerFolder.Files, FileName);
            // The damaged files have been renamed: without this, a start that ends early would leave no save.
            if (Recovery == Recovery.Mended)
                StoreFile();
            return store;
        }

        private static bool Write(SaveDataBase cell)
        {
            try
            {
                cell.SaveFunc();
                cell.need_save = false;
                return true;
            }
            catch (Exception failure)
            {
                Log.Error($"{failure.Message} save_key:{cell.save_key}", failure);
                return false;
            }
        }

        private static void Clear()
        {
            Cells.Clear();
            store = null;
            Recovery = Recovery.None;
            Saving = StoreFailed = null;
            timer = 0;
        }
    }
}
