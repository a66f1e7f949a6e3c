namespace com.game.module.SummonedBoss;

/// <summary>One candidate of a boss: ticked while it is chosen for a bet, and with the rate once the bet stands.</summary>
public sealed class BossRightItem(SceneObject item, uint monsterId, PRandomBoss randomBossInfo)
{
    private readonly Sprite icon = item.Get<Sprite>("boss_icon")!;

    private static List<uint> Chosen => BossRandomMode.Instance.list_betBoss;

    public void InitItemData()
    {
        var monster = BaseDataMgr.instance.getSysMonsterVo(monsterId);
        icon.SpriteName = $"{monster?.icon}";
        item.Get<Label>("bossname")!.Text = monster?.name ?? "";
        UpdateBetInfo();
    }

    public void UpdateBetInfo()
    {
        Tick(false);
        item.Find("guess_num")!.SetActive(randomBossInfo.betBoss.Contains(monsterId));
        item.Get<Label>("guess_num/num")!.Text = $"{randomBossInfo.betRate}";
    }

    /// <summary>A click. It tells whether the choice has changed, which it cannot once the player has bet.</summary>
    public bool Selected()
    {
        if (BossWays.Objects(randomBossInfo.betRate != 0, "BossRightItem_100")) return false;
        ChangeButtonState();
        return true;
    }

    public void ChangeButtonState()
    {
        if (!Chosen.Remove(monsterId)) Chosen.Add(monsterId);
        Tick(Chosen.Contains(monsterId));
    }

    private void Tick(bool isChosen)
    {
        item.Find("gou")!.SetActive(isChosen);
        icon.Color = new(1, 1, 1, isChosen ? 0.5f : 1);
    }
}
