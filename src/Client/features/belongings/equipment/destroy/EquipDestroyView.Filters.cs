namespace com.game.module.Equipment;

// The automatic choice: by colour, stars, calling and grade.
public sealed partial class EquipDestroyView
{
    private const int HighestGrade = 20, GradeKeys = 1000;

    [Child("window/bottom/tog_PinkEquip")] private Toggle tog_PinkEquip;
    [Child("window/bottom/tog_RedEquip")] private Toggle tog_RedEquip;
    [Child("window/bottom/tog_OrangeEquip")] private Toggle tog_OrangeEquip;
    [Child("window/bottom/tog_PurpleEquip")] private Toggle tog_PurpleEquip;
    [Child("window/bottom/tog_BlueEquip")] private Toggle tog_BlueEquip;
    [Child("window/bottom/tog_OneStarsEquip")] private Toggle tog_OneStarsEquip;
    [Child("window/bottom/tog_TwoStarsEquip")] private Toggle tog_TwoStarsEquip;
    [Child("window/bottom/tog_job")] private Toggle tog_job;
    [Child("window/liebiao/name")] private Label gradeName;
    [Child("window/liebiao/btn_shensuo")] private Button btn_shensuo;
    [Child("window/liebiao/shensuolan")] private SceneObject shensuolan;
    [Child("window/liebiao/shensuolan/skillScrollView/Grid/grade{0}", HighestGrade)] private Toggle[] gradeEntries;

    /// <summary>The highest grade that is chosen; 0 for any.</summary>
    private int grade;

    private void InitFilters()
    {
        Toggle[] filters = [tog_PinkEquip, tog_RedEquip, tog_OrangeEquip, tog_PurpleEquip, tog_BlueEquip, tog_OneStarsEquip, tog_TwoStarsEquip, tog_job];
        foreach (var filter in filters) filter.OnChange.Add(() => UpdateSelect(Shown));
        foreach (var (index, entry) in gradeEntries.Index())
        {
            var limit = HighestGrade - index;
            entry.Object.Get<Label>("label")!.Text = NameOfGrade(limit);
            entry.OnChange.Add(() =>
            {
                if (entry.Value) LimitGrade(limit);
            });
        }
        btn_shensuo.onClick = _ => ShowGrades(!shensuolan.ActiveSelf);
        ShowGrades(false);
    }

    private static string NameOfGrade(int limit) => Word($"EquipDestroyView_{GradeKeys + limit}");

    private void LimitGrade(int limit)
    {
        grade = limit;
        gradeName.Text = NameOfGrade(limit);
        UpdateSelect(Shown);
        ShowGrades(false);
    }

    private void ShowGrades(bool isShown)
    {
        shensuolan.SetActive(isShown);
        (btn_shensuo.background!.SpriteName, btn_shensuo.highLight!.SpriteName) = isShown ? ("shensuo3_", "shensuo4_") : ("shensuo5", "shensuo6");
    }

    /// <summary>A stack that is chosen already keeps its count.</summary>
    private void UpdateSelect(IEnumerable<PGoods> pieces)
    {
        foreach (var piece in pieces.ToList())
        {
            judged.Add(piece.id);
            if (Admits(VoUtils.GetEquiptVo(piece)!)) costGoodsDic.TryAdd(piece.id, piece.count);
            else costGoodsDic.Remove(piece.id);
        }
        ShowSlots();
    }

    private bool Admits(SysEquipVo row) =>
        (grade == 0 || row.grade <= grade)
        && (tog_job.Value || row.job == MeVo.instance.job)
        && row.star switch { 0 => true, 1 => tog_OneStarsEquip.Value, 2 => tog_TwoStarsEquip.Value, _ => false }
        && row.color switch
        {
            GoodsConst.BLUE => tog_BlueEquip.Value,
            GoodsConst.PURPLE => tog_PurpleEquip.Value,
            GoodsConst.ORANGE => tog_OrangeEquip.Value,
            GoodsConst.RED => tog_RedEquip.Value,
            GoodsConst.PINK => tog_PinkEquip.Value,
            _ => false,
        };
}
