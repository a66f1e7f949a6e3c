namespace com.game.module.JobDuel;

// The tabs that its panels share. Each begins on the player's own.
public sealed partial class JobDuelMode
{
    private const byte Callings = 3;
    private const float ChosenScale = 0.82f, OtherScale = 0.6f;

    private static readonly string[] numName = ["JobDuelMode_800", "JobDuelMode_900", "JobDuelMode_1000", "JobDuelMode_1100", "JobDuelMode_1200", "JobDuelMode_1300"];

    /// <summary>For the piece "calling-tabs".</summary>
    public void InitHeadTab(SceneObject table, Action<byte> onSelect)
    {
        foreach (var job in Enumerable.Range(1, Callings))
        {
            var tab = table.Get<Toggle>($"{job - 1}")!;
            tab.Object.Get<Sprite>("head")!.SetItemIcon(job * 10 + 1);
            tab.OnChange.Add(() => tab.Transform.LocalScale = new(tab.Value ? ChosenScale : OtherScale));
            tab.OnChosen(() => onSelect((byte)job));
            tab.Value = job == MeVo.instance.job;
        }
    }

    /// <summary>For the piece "section-tabs".</summary>
    public void InitJobDuelTab(RowList grid, Action<byte> onSelect)
    {
        var sections = BaseDataMgr.instance.GetDataListByType<SysJobDuelRankVo>().DistinctBy(static row => row.section).Count();
        grid.Show(numName.Take(sections), (row, name) =>
        {
            var (tab, section) = (row.Get<Toggle>(""), (byte)(row.Index + 1));
            row.Text("label", Word("JobDuelMode_1400", Word(name)));
            tab.OnChosen(() => onSelect(section));
            tab.Value = section == MySection;
        });
    }
}
