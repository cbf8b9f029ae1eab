using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.BaseMap.Orders.Panels;

public sealed partial class IndentCenterContent
{
    /// <summary>The row of customers, one for each offer, and the arrows that lead from one to the next.</summary>
    [Record]
    public sealed class StateContent
    {
        [Node(".")] public SceneObject selectContent = null!;

        /// <summary>Three heads of each quality.</summary>
        public List<IndentContentHeadUI> allHeads = [];

        public Button btnLeft = null!;
        public Button btnRight = null!;

        private Action<int>? showOffer;

        /// <summary>The heads in use, in the order of the offers.</summary>
        public List<IndentContentHeadUI> currentHeads { get; } = [];

        /// <summary>The offer that is shown.</summary>
        public int currentIndex { get; private set; }

        public void Init(Action<int> showOffer)
        {
            this.showOffer = showOffer;
            foreach (var head in allHeads)
                head.toggle.Changed += _ => OnSelect(currentHeads.IndexOf(head));
            btnLeft.Clicked += () => OnSelect(currentIndex - 1);
            btnRight.Clicked += () => OnSelect(currentIndex + 1);
        }

        /// <summary>Chooses the offer that the next <see cref="Show"/> shows.</summary>
        public void Select(int index) => currentIndex = index;

        public void Show(List<Indent> offers)
        {
            currentHeads.Clear();
            foreach (var offer in offers)
                currentHeads.Add(GetHeadUI(offer));
            foreach (var head in allHeads)
                head.Object.Active = currentHeads.Contains(head);
            OnSelect(currentIndex);
        }

        private IndentContentHeadUI GetHeadUI(Indent offer)
        {
            var head = allHeads.First(one => one.quality == offer.diff && !currentHeads.Contains(one));
            head.Show(offer);
            head.Object.MoveToFront();
            return head;
        }

        private void OnSelect(int index)
        {
            currentIndex = Math.Clamp(index, 0, currentHeads.Count - 1);
            foreach (var head in allHeads)
                head.toggle.SetQuietly(head == currentHeads[currentIndex]);
            btnLeft.Object.Active = currentIndex > 0;
            btnRight.Object.Active = currentIndex < currentHeads.Count - 1;
            showOffer?.Invoke(currentIndex);
        }
    }
}
