namespace com.game.module.Medicine;

/// <summary>One kind: its level, what it gives, and how far the next level is.</summary>
[InTemplate(PracticeMainView.Template, "Medicine/left/content/grid/icon1")]
public sealed partial class MedicineLeftItem : ListRow
{
    [Child] private Sprite icon;
    [Child] private Label lable_attr;
    [Child] private Label lable_attr_add;
    [Child] private ProgressBar progress;

    public static int ValueOf(PMedicine kind) => MedicineMode.Instance.GetMedicineValueByIndex(kind.lvl, kind.type, MedicineMode.MEDICINE_INDEX_ATTRVALUE);

    public void SetMedicineInfo(PMedicine info)
    {
        var row = BaseDataMgr.instance.getMedicineVoList(info.type);
        var need = MedicineMode.Instance.GetMedicineExp(info.lvl);
        var canRise = info.lvl < MedicineMode.MaxLevel;
        Text("lable_name", $"{row?.name}    Lv. {info.lvl}/{MedicineMode.MaxLevel}");
        lable_attr.Text = $"{Word($"MedicineView.MedicineAttr{info.type}")} +{ValueOf(info)}";
        progress.Value = info.exp == 0 ? 0 : (float)info.exp / need;
        Text("progress/label", $"{info.exp}/{need}");
        progress.Object.SetActive(canRise);
        icon.SpriteName = icon.Atlas?.Find($"{row?.icon}") == null ? SlotParts.Placeholder : $"{row!.icon}";
        Show("hhhd", canRise && MedicineMode.InBag(info.type).Count > 0);
    }

    /// <summary>The gain rises from beside the attribute and is gone.</summary>
    public void showAttrAdd(string text)
    {
        const float gap = 10, rise = 40, seconds = 1;
        var start = lable_attr.Transform.LocalPosition + new System.Numerics.Vector3(lable_attr.PrintedSize.X + gap, 0, 0);
        lable_attr_add.Text = text;
        lable_attr_add.Transform.LocalPosition = start;
        lable_attr_add.Object.SetActive(true);
        PositionTween.Begin(lable_attr_add.Object, seconds, start with { Y = start.Y + rise }).OnFinished.Add(() => lable_attr_add.Object.SetActive(false), once: true);
    }
}
