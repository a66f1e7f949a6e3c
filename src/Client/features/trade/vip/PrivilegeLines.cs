namespace com.game.module.Vip;

/// <summary>Fills the piece "privileges" with what a level brings, a row for each line of its description.</summary>
internal static class PrivilegeLines
{
    public static void Show(RowList list, int level, int most = int.MaxValue)
    {
        var lines = BaseDataMgr.instance.GetVIPInfoVo((uint)level)?.describe.Split('\n', StringSplitOptions.RemoveEmptyEntries) ?? [];
        list.Show(lines.Take(most), static (row, line) => row.Text("txt", line));
        list.ScrollToStartIfNew();
    }
}
