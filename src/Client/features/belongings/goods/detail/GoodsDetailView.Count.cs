namespace com.game.module.Goods;

// How many the player means.
public sealed partial class GoodsDetailView
{
    [Child("background/numSelect")] private CountStepper numSelect;
    [Child("background/numSelect/slider")] private Slider slider;
    [Child("background/numSelect/use_count/Label")] private Label lblNumber;

    public int currentUseCount { get => numSelect.Value; set => numSelect.Set(value, numSelect.Max, numSelect.Min); }

    public int curCanUseMaxCount => numSelect.Max;

    public void setCountFormat(int current, int total)
    {
        var isAny = current != 0 || total != 0;
        lblNumber.Text = $"{current}/{total}";
        lblNumber.Color = isAny ? ColorConst.WHITE_COLOR : ColorConst.RED2_COLOR;
        btn_compound.isEnabled = isAny && !IsOwn;
        lblUse.Text = Word("GoodsDetailView_400");
        lblPrice.Text = $"{recipe?.Price * (long)current}";
    }

    private void InitCount()
    {
        numSelect.Changed = count =>
        {
            setCountFormat(count, curCanUseMaxCount);
            slider.Value = (float)count / Math.Max(curCanUseMaxCount, 1);
        };
        slider.OnChange.Add(onChangeNum);
    }

    private void ShowCount()
    {
        recipe = null;
        IsOwn = false;
        var isMerge = !IsSpoilt && CheckIsMerge(Goods);
        foreach (var part in (ReadOnlySpan<SceneObject>)[lblMerge.Object, lblCount.Object, mergeCost]) part.SetActive(isMerge);
        if (!isMerge) Offer(sysItemVo.max_use == 0 ? Goods.count : (int)Math.Min(sysItemVo.max_use, Goods.count));
        numSelect.Object.SetActive(isMerge || sysItemVo is { can_use: true, direction: 0 });
    }

    /// <summary>Lets the player choose up to so many, and proposes them all. With none the selector stands still.</summary>
    private void Offer(int most)
    {
        slider.Steps = most + 1;
        slider.Enabled = most > 0;
        numSelect.Set(most, most, min: Math.Min(most, 1));
    }

    private void onChangeNum() => currentUseCount = (int)MathF.Round(slider.Value * curCanUseMaxCount);
}
