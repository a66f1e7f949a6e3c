namespace com.game.module.Trump;

/// <summary>A treasure that is fed. A tap gives it one item; holding it gives more and more at a time.</summary>
public sealed class TrumpExpItem : ListRow
{
    private const float
        HoldAfter = 0.3f,
        StepSeconds = 0.03f,
        CounterLingers = 0.1f,
        ScrollSlack = 5,
        LongHold = 9,
        FasterEvery = 1.5f;

    /// <summary>False once too few items were left for a whole step: it takes one at a time from then on.</summary>
    internal bool useNumber = true;

    private TrumpExpView view = null!;
    private TrumpVo trumpInfo = null!;
    private bool isPress;
    private double StartTime;
    private float lastScrollViewPosition, addNum = LongHold;
    private int num, number = 1;

    public void SetTrumpInfo(TrumpExpView view, TrumpVo trump)
    {
        this.view = view;
        trumpInfo = trump;
        num = 0;
        ItemManager.Instance.InitItemByUId(FindChild("head")!, trump.trumpId, TrumpWords.AsTreasure);
        Text("name", trump.Name);
        Show("num", false);
        foreach (var part in (string[])["", "head"])
        {
            Get<UIWidgetContainer>(part).onPress = (_, isDown) => FabaoOnPress(isDown);
            OnClick(part, () => view.UseExp(this, trump));
        }
    }

    /// <summary>Takes a step, and tells how many items that were.</summary>
    internal int CheckUseExp(int bagCount)
    {
        var held = Clock.Time - StartTime;
        if (held > 2 && !useNumber) number = 1;
        else if (held is > 2 and <= LongHold) number = held > 4.5 ? 4 : 2;
        else if (held > LongHold && held >= addNum)
        {
            addNum += FasterEvery;
            number++;
        }
        number = Math.Min(bagCount, number);
        Text("num", $"×{num += number}");
        Show("num", true);
        view.disableTrumpScroll(true);
        if (isPress) WhileShown.After(StepSeconds, TryUseExp);
        else WhileShown.After(CounterLingers, expUseFinished);
        return number;
    }

    internal void expUseFinished()
    {
        num = 0;
        number = 1;
        Show("num", false);
        view.disableTrumpScroll(false);
    }

    private void FabaoOnPress(bool isDown)
    {
        StartTime = Clock.Time;
        isPress = isDown;
        if (!isDown) return;
        lastScrollViewPosition = view.ScrolledTo;
        WhileShown.After(HoldAfter, TryUseExp);
    }

    private void TryUseExp()
    {
        if (isPress && Math.Abs(view.ScrolledTo - lastScrollViewPosition) < ScrollSlack) view.UseExp(this, trumpInfo);
        else expUseFinished();
    }
}
