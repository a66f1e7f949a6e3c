namespace com.game.module.ElfAdventure;

/// <summary>The level of adventure: what it allows, and what each level brings.</summary>
[InTemplate(ElfAdventureView.Template, "equipment")]
public sealed partial class ElfAdventureEquipment : BaseView<ElfAdventureEquipment>
{
    [Child("lvl")] private Label labLvl;
    [Child] private ProgressBar slider;
    [Child("slider/label")] private Label labExp;
    [Child("taskCount")] private Label labTaskCount;
    [Child("teamCount")] private Label labTeamCount;
    [Child("difficulty")] private Label labDifficulty;
    [Child("list/Grid")] private RowList items;
    [Child] private SceneObject tips;
    [Child("tips/bg")] private UIWidgetContainer tipsGround;
    [Child("tips/name")] private Label tips_name;
    [Child("tips/icon")] private Sprite tips_icon;
    [Child("tips/tips")] private Label tips_desc;

    public override bool isDestroy => true;

    public static string GetQlty(int qlty, bool needColor)
    {
        var (color, letter) = qlty switch
        {
            2 => ("[09C600]", "C"),
            3 => ("[009CED]", "B"),
            4 => ("[A800FF]", "A"),
            5 => ("[FF001E]", "S"),
            _ => ("", ""),
        };
        return needColor ? color + letter : letter;
    }

    public void SetTips(string name, string icon, string desc)
    {
        tips_name.Text = name;
        tips_icon.SpriteName = icon;
        tips_desc.Text = desc;
        tips.SetActive(true);
    }

    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        if (param is not ElfAdventureLvlMsg_110_30 level) return;
        labLvl.Text = $"Lv.{level.lvl}";
        if (BaseDataMgr.instance.GetDataById<SysAdventureBuildVo>(level.lvl) is not { } row) return;
        labExp.Text = $"{level.exp}/{row.exp}";
        slider.Value = (float)level.exp / Math.Max(1, row.exp);
        foreach (var pair in row.function_all)
            switch (pair)
            {
                case [ElfAdventureMode.TaskCount, var tasks]: labTaskCount.Text = $"{tasks}"; break;
                case [ElfAdventureMode.TaskGrade, var grade]: labDifficulty.Text = GetQlty(grade, true); break;
                case [ElfAdventureMode.TeamCount, var teams]: labTeamCount.Text = $"{teams}"; break;
            }
        for (var i = 0; i < items.Count; i++) ((EquipmentItem)items[i]).SetLock(i + 1, i >= level.lvl);
    }

    protected override void Init()
    {
        tipsGround.onClick = _ => tips.SetActive(false);
        var levels = BaseDataMgr.instance.GetDataListByType<SysAdventureBuildVo>().FindAll(static row => row.lvl != 0);
        items.Show(levels, (EquipmentItem entry, SysAdventureBuildVo row) => entry.Describe(row.function[0], row.function[1], showNext: row != levels[^1]));
    }

    protected override void HandleAfterOpenView() => WhileOpen.Listen(ElfAdventureMode.Instance, DataUpdatedWithParam);
}

/// <summary>What one level brings.</summary>
[InTemplate(ElfAdventureView.Template, "equipment/list/Grid/item")]
public sealed partial class EquipmentItem : ListRow
{
    [Child] private Sprite img;
    [Child("lock")] private SceneObject spLock;
    [Child] private Label name;

    private string nSt = "";

    public void Describe(int type, int num, bool showNext)
    {
        (img.SpriteName, nSt, var rest) = type switch
        {
            ElfAdventureMode.TaskCount => ("jinglingtanxin_tanxianliebiao", Word("ElfAdventureEquipment_100"), Word("ElfAdventureEquipment_200") + num),
            ElfAdventureMode.TaskGrade => ("jinglingtanxin_tanxianpinzhi", Word("ElfAdventureEquipment_300"),
                Word("ElfAdventureEquipment_400") + ElfAdventureEquipment.GetQlty(num, false)),
            ElfAdventureMode.TeamCount => ("jinglingtanxin_tanxianduiwu", Word("ElfAdventureEquipment_500"), Word("ElfAdventureEquipment_600") + num),
            ElfAdventureMode.RobCount => ("jinglingtanxin_lueduocishu", Word("ElfAdventureEquipment_700"), Word("ElfAdventureEquipment_800") + num),
            _ => ("", "", ""),
        };
        name.Text = nSt;
        Show("next", showNext);
        OnClick("bg", () => ElfAdventureEquipment.Instance.SetTips(nSt, img.SpriteName, nSt + rest));
    }

    public void SetLock(int index, bool isLock)
    {
        spLock.SetActive(isLock);
        img.Grey = isLock;
        name.Text = isLock ? $"Lv.{index}{Word("ElfAdventureEquipment_900")}" : nSt;
    }
}
