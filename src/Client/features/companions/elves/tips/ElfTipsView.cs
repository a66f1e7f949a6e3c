namespace com.game.module.Elf;

/// <summary>What an elf has from its level, its stars and its souls.</summary>
public sealed partial class ElfTipsView : BaseView<ElfTipsView>
{
    [Child] private UIWidgetContainer mask;
    [Child("attr/lab_text1")] private Label m_text1;
    [Child("attr/lab_text2")] private Label m_text2;
    [Child("attr/lab_text3")] private Label m_text3;
    [Child("attr/lab_text33")] private Label m_txet33;
    [Child("attr/none")] private SceneObject noSouls;

    private uint ElfId;

    public override string url => "UI/Tips/ElfTips/ElfTipsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    public void OpenView(uint ElfID)
    {
        ElfId = ElfID;
        OpenView();
    }

    protected override void Init() => mask.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        var elf = ElfMode.Instance.GetElfByID(ElfId);
        m_text1.Text = ElfMode.ClaceElfLvlProperty(elf).Select(ElfMode.AttributeLine).LastOrDefault("");
        m_text2.Text = ElfMode.ClaceElfStarProperty(elf).Select(ElfMode.AttributeLine).LastOrDefault(Word("Elf.NoGains"));
        var souls = ElfMode.Sum((elf?.list ?? []).Select(static soul => ElfMode.ClaceElfProperty(ElfMode.Instance.GetElfByID(soul.id))));
        m_text3.Text = Column(0);
        m_txet33.Text = Column(1);
        noSouls.SetActive(souls.Count == 0);

        string Column(int which) => string.Concat(souls.Where((_, i) => i % 2 == which).Select(static gain => ElfMode.AttributeLine(gain) + "\n"));
    }
}
