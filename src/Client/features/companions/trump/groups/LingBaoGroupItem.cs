namespace com.game.module.Trump;

/// <summary>Shows a row of a formation and edits it in place. The panel around it, which comes with a script, decides what its taps mean.</summary>
[InTemplate(Template, "")]
public sealed partial class LingBaoGroupItem : SimpleView
{
    public const string Template = "UI/Trump/LingBaoGroupItem.assetbundle";

    public Action<LingBaoGroupItem>? OnSelectHandler, OnLingBaoDownHandler;
    public Action<uint>? OnTrumpDownHandler;
    public Action? OnFightPointChange;
    public bool selected;

    [Child] private UIWidgetContainer bg;
    [Child("lock")] private SceneObject lockImg;
    [Child("desc/lab_jiesuo")] private Label lab_jiesuo;
    [Child("desc/lab_desc")] private Label lab_desc;
    [Child("lingBao")] private TrumpContainer lingbao;
    [Child] private SceneObject fightPoint;
    [Child] private Grid grid;
    [Child("fightPoint/lab_fightPoint")] private Label lab_fightPoint;
    [Child("grid/trump")] private SceneObject trumpTemp;

    /// <summary>Empty until an open row is shown.</summary>
    private readonly List<TrumpContainer> fabaoList = [];

    public LingBaoGroupItemVO vo { get; private set; } = null!;

    protected override string url => Template;

    public void setInfo(LingBaoGroupItemVO vo)
    {
        this.vo = vo;
        var rule = vo.config!;
        foreach (var part in (SceneObject[])[lockImg, lab_jiesuo.Object, lab_desc.Object]) part.SetActive(!rule.isOpen);
        grid.Object.SetActive(rule.isOpen);
        if (rule.isOpen)
        {
            ShowMain(TrumpMode.Instance.GetTrumpById(vo.lingbaoID));
            resetTrumpList();
            return;
        }
        lingbao.lab_dragDesc?.Object.SetActive(false);
        lab_jiesuo.Text = Word("LingBaoGroupItem_100", rule.openLv);
        lab_desc.Text = rule.desc;
        fightPoint.SetActive(false);
    }

    public void resetTrumpList()
    {
        while (fabaoList.Count < LingBaoGroupItemVO.MostAssists) AddSlot();
        foreach (var (i, slot) in fabaoList.Index())
            slot.setTrumpVO(i < vo.trumpIDList.Count ? TrumpChoiceMode.Instance.getTrumpVoById(vo.trumpIDList[i], TRUMP_GROUP_TYPE.NORMAL) : null, true);
        UpdateFightPoint();
    }

    public void UpdateFightPoint()
    {
        fightPoint.SetActive(vo.lingbaoID != 0 || vo.trumpIDList is not []);
        lab_fightPoint.Text = $"{vo.getFight()}";
        OnFightPointChange?.Invoke();
    }

    /// <summary>False when all places are taken.</summary>
    public bool TrumpUp(TrumpVo trumpVo)
    {
        if (vo.trumpIDList.Count >= LingBaoGroupItemVO.MostAssists) return false;
        vo.trumpIDList.Add(trumpVo.trumpId);
        resetTrumpList();
        return true;
    }

    public void TrumpDown(TrumpVo trumpVo)
    {
        vo.trumpIDList.Remove(trumpVo.trumpId);
        resetTrumpList();
    }

    public void ResetLingBao(TrumpVo? tvo)
    {
        vo.lingbaoID = (uint)(tvo?.Id ?? 0);
        ShowMain(tvo);
        UpdateFightPoint();
    }

    public void LingBaoDown() => ResetLingBao(null);

    public bool CheckTrumpID(uint trumpID) => fabaoList.Exists(slot => slot.trumpVo?.trumpId == trumpID);

    protected override void Init()
    {
        bg.onClick = _ => OnSelect();
        lingbao.initContainer(TrumpContainer.UsualHold).onClick = _ => OnLingBaoClick();
        trumpTemp.SetActive(false);
    }

    private void AddSlot()
    {
        var copy = SceneObject.Copy(trumpTemp, grid.Object, keepPose: true);
        copy.SetActive(true);
        var slot = copy.GetOrAdd<TrumpContainer>().initContainer(TrumpContainer.UsualHold);
        slot.onClick = _ => OnTrumpClick(slot);
        fabaoList.Add(slot);
        grid.Reposition();
    }

    private void OnSelect()
    {
        if (vo.config!.isOpen) OnSelectHandler?.Invoke(this);
    }

    private void OnTrumpClick(TrumpContainer slot)
    {
        if (!selected) OnSelect();
        else if (slot.trumpVo is { } assist)
        {
            TrumpDown(assist);
            OnTrumpDownHandler?.Invoke(assist.trumpId);
        }
    }

    private void OnLingBaoClick()
    {
        if (!selected) OnSelect();
        else if (lingbao.trumpVo != null) OnLingBaoDownHandler?.Invoke(this);
    }

    private void ShowMain(TrumpVo? main)
    {
        lingbao.setTrumpVO(main, true);
        if (main != null) lingbao.setHpRate(LingBaoGroupMode.Instance.getPetHp(vo.groupType, vo.lingbaoID) / 10_000f);
    }
}
