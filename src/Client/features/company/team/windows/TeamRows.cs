namespace com.game.module.Team;

/// <summary>What the rows and cards of all team windows tell of a player.</summary>
internal static class TeamRows
{
    public static void Player(this ListRow row, string name, byte job, string level)
    {
        row.Text("name", Verbatim(name));
        row.Text("lvl", level);
        row.Text("job", PlayerConst.getJobNameById((PlayerConst.PlayerJobConst)job));
        row.Icon("item/head", RoleMode.Instance.GetPlayerHeadSpriteName(job));
    }

    public static string Level(ushort lvl, string unitKey) => LanguageManager.WithUnit(RoleRebornMode.GetRebornAndLv((int)lvl), unitKey);
}
