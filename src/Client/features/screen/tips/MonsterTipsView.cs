namespace com.game.module.Tips;

/// <summary>Who the monster on an icon is.</summary>
public sealed partial class MonsterTipsView : TipView<MonsterTipsView>
{
    [Child("name")] private Label lblMosterName;
    [Child("level")] private Label lblMosterLevel;
    [Child("kind")] private Label lblMosterProperty;
    [Child("desc")] private Label lblMosterDescription;
    [Child("head")] private MonsterContainer monsterContainer;
    [Child("btn_close")] private Button btnClose;
    [Child] private Sprite tipsbg;

    private uint currentMonsterId;
    private ViewLayer _layerType = ViewLayer.TopUILabyer;

    public override string url => "UI/Tips/MonsterTips/MonsterTipsView.assetbundle";
    public override ViewLayer layerType => _layerType;
    protected override Sprite Frame => tipsbg;

    public void openViewByMonsterVo(uint monsterId, PopupRule rule, float clickX, float clickY, ViewLayer layerType)
    {
        currentMonsterId = monsterId;
        _layerType = layerType;
        OpenAt(rule, clickX, clickY);
    }

    protected override void Init()
    {
        CloseOn(btnClose);
        monsterContainer.Init();
    }

    protected override void HandleAfterOpenView()
    {
        btnClose.SetActive(Stays);
        if (BaseDataMgr.instance.GetDataById<SysMonsterVo>(currentMonsterId) is not { } monster) return;
        lblMosterName.Text = $"[FF6600]{monster.name}[-]";
        lblMosterLevel.Text = $"Lv.{monster.lvl}";
        lblMosterProperty.Text = MonsterConst.GetTypeName(monster.element);
        lblMosterDescription.Text = monster.desc;
        monsterContainer.setMonster(currentMonsterId, ViewLayer.TopUILabyer, bigDiemension: false, showTips: true);
        EndFrameAt(lblMosterDescription.Bottom() - 20);
    }
}
