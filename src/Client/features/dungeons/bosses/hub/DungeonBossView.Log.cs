namespace com.game.module.WildBoss;

// Who has struck down which boss, and what fell.
public sealed partial class DungeonBossView
{
    [Child] private SceneObject log;
    [Child("log/btn_close")] private Button btnCloseLog;
    [Child("log/scrollView/grid")] private RowList gri_log;

    /// <param name="type">A <see cref="BossGroup"/>.</param>
    public void OpenLog(byte type)
    {
        log.SetActive(true);
        var kills = from kill in BossMode.Instance.GetBossLog(type) let lair = BossLair.On(kill.mapId) where lair != null select (kill, lair);
        gri_log.Show(kills, static (row, entry) =>
        {
            var (kill, lair) = entry;
            row.Icon("diban", row.Index % 2 == 1 ? "liebiaodi1" : "liebiaodi2");
            row.Text("desc", $"[5b3818]{TimeUtil.GetTimeYyyymmddHhmmss5(kill.mTime)}[9d7354]    {Verbatim(kill.roleName)}[5b3818]"
                + $"{Word("HellBossView_700", lair.Map.name)}{lair.Monster.name}[dc36ff]{Word("HellBossView_800")}[u]{GoodsNames.Coloured(kill.goodsId)}");
            row.OnClick("desc", () => ShowLoot(kill.goodsId));
        });
        gri_log.ScrollToStartIfNew();
    }

    private void InitLog()
    {
        log.SetActive(false);
        btnCloseLog.onClick = _ => log.SetActive(false);
    }

    private static void ShowLoot(uint goodsId)
    {
        if (BaseDataMgr.instance.Find<SysItemVo>(goodsId) != null) GoodsTipsView.Instance.openViewByGoodsId(goodsId, PopupRule.B_ManualRule, 0, 0);
        else EquiptTipsView.Instance.OpenViewById(goodsId, EquiptTipsState.NoBtns, PopupRule.A_AutoRule, null, null, null);
    }
}
