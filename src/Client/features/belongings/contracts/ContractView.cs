namespace com.game.module.Contracts;

/// <summary>The contract page of the practice window: a tab for each type, a line for each of its levels.</summary>
[InTemplate(PracticeMainView.Template, "ContractView")]
public sealed partial class ContractView : BaseView<ContractView>
{
    [Child("AttrGrid/ckb_atk")] private Toggle ckb_atk;
    [Child("AttrGrid/ckb_defP")] private Toggle ckb_defP;
    [Child("AttrGrid/ckb_defM")] private Toggle ckb_defM;
    [Child("panel/list")] private RowList contLineList;

    private Dictionary<ContractType, Toggle> tabDic = [];
    private ContractType selectType = ContractType.TYPE_ATK;

    public override int panelID => UIGuideConst.UI_Contract;
    public override bool IsShowMoney => true;

    private static ContractMode Mode => ContractMode.Instance;

    public void UpdateInfo()
    {
        foreach (var type in tabDic.Keys) UpdateAttrByType(type);
        UpdateContractListByType(selectType);
    }

    public void UpdateContractListByType(ContractType type) =>
        contLineList.Show(ContractMode.LevelsOf(type), static (ContractLineView line, SysContractVo level) => line.SetInfo(level, Mode.RecordOf(level)));

    public void UpdateAttrByType(ContractType type)
    {
        CalcAttrByType(type, out var name, out var total);
        tabDic[type].FindInChild<Label>("label")!.Text = $"[9d7354]{name}：[-][5b3818]{total}[-]";
    }

    public void CalcAttrByType(ContractType type, out string name, out long val)
    {
        name = BaseDataMgr.instance.GetContractVO((int)type, 1)!.att[0] switch
        {
            (uint)PropertyConst.att_max => Word("ContractView_100"),
            (uint)PropertyConst.def_p => Word("ContractView_200"),
            (uint)PropertyConst.def_m => Word("ContractView_300"),
            var other => PlayerConst.getPropertyNameById((PropertyConst)other, true),
        };
        val = ContractMode.LevelsOf(type).Sum(static level => (long)level.att[1] * (Mode.RecordOf(level)?.n ?? 0));
    }

    public void UpdateRedPoint()
    {
        foreach (var (type, tab) in tabDic) tab.FindChild("hhhd")!.SetActive(Mode.redPointDic.GetValueOrDefault(type) != 0);
    }

    protected override void Init()
    {
        tabDic = new() { [ContractType.TYPE_ATK] = ckb_atk, [ContractType.TYPE_DEF_M] = ckb_defM, [ContractType.TYPE_DEF_P] = ckb_defP };
        foreach (var (type, tab) in tabDic) tab.OnChange.Add(() => OnStateChange(type, tab.Value));
        tabDic[selectType].Value = true;
    }

    protected override void AskServer() => ContractControl.Instance.ReqContractInfo();

    protected override void Fill()
    {
        Mode.CheckRedPoint();
        UpdateInfo();
        UpdateRedPoint();
    }

    private void OnStateChange(ContractType type, bool state)
    {
        if (state && type != selectType) UpdateContractListByType(selectType = type);
    }
}
