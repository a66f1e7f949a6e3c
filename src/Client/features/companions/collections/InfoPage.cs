namespace com.game.module.Collections;

/// <summary>The chosen entry on a stage, with the button that makes it or takes it along.</summary>
public abstract partial class InfoPage<T> : CollectionPage<T> where T : InfoPage<T>, new()
{
    [Child] private Label lab_name;
    [Child("bg")] private ModelStage stage;
    [Child] private ProgressBar sli_suipian;
    [Child("sli_suipian/txt")] private Label souls;
    [Child("item")] private ItemContainer m_GoodsIc;
    [Child] private Button btn_get;

    private (uint Id, int Look) staged;

    /// <summary>The captions of the button for one that is not owned: with enough souls, and without.</summary>
    protected abstract (string Make, string Seek) Captions { get; }

    protected abstract void Make(Collectible one);

    /// <summary>Sets the button for an owned one, by <see cref="Offer"/>.</summary>
    protected abstract void OfferUse(Collectible one);

    protected abstract void LoadMode(ModelStage stage, Collectible one);

    /// <summary>The model is loaded anew when this changes.</summary>
    protected virtual int LookOf(Collectible one) => 1;

    protected override void HandleBeforeCloseView() => staged = default;

    protected override void Show(Collectible one)
    {
        lab_name.Text = one.Title;
        m_GoodsIc.Show(one.SoulId);
        m_GoodsIc.SetActive(!one.hav);
        sli_suipian.SetActive(!one.hav);
        sli_suipian.Value = (float)one.Souls / Math.Max(1, one.SoulsToMake);
        souls.Text = $"{one.Souls}/{one.SoulsToMake}";

        if (one.hav) OfferUse(one);
        else if (one.canCompound) Offer(Captions.Make, () => Make(one));
        else Offer(Captions.Seek, () => GoodsGuideToGetView.Instance.OpenTheView(one.SoulId));

        if (staged == (one.Id, LookOf(one))) return;
        staged = (one.Id, LookOf(one));
        LoadMode(stage, one);
    }

    protected void Offer(string caption, Action press)
    {
        btn_get.label!.Text = Word(caption);
        btn_get.onClick = _ => press();
    }
}
