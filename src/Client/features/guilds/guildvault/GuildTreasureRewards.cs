/*
 * Two windows lay rows out in lists. The ranking pairs the members held in GuildTreasureMode with
 * the SysGuildVaultRankVo rows, while the preview goes through the SysGuildVaultVo table and needs
 * nothing from the mode.
 */
namespace com.game.module.GuildVault;

/// <summary>Who has done the keepers most harm, and what each line of that list is given.</summary>
public sealed partial class GuildTreasureRewardView : BaseView<GuildTreasureRewardView>
{
    private const int MostGoods = 3;

    [Child("list/grid")] private RowList ranks;

    public override string url => "UI/GuildTreasure/GuildTreasureRewardView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    protected override void Fill()
    {
        var prizes = BaseDataMgr.instance.GetDataListByType<SysGuildVaultRankVo>();
        ranks.Show(GuildTreasureMode.Instance.list, (row, member) =>
        {
            row.Place(member.pos);
            row.Text("name", Verbatim(member.name));
            // The prize is picked by the row's index and not by member.pos, so the members have to
            // come in the order of the prize table. Whoever stands beyond the table's end gets an
            // empty strip, and MostGoods cuts a longer prize to three.
            row.Get<RewardStrip>("reward").Show(prizes.ElementAtOrDefault(row.Index)?.reward.Take(MostGoods) ?? []);
            row.Stripe();
        });
    }
}

/// <summary>What each keeper leaves to its slayer and to the guild.</summary>
public sealed partial class GuildTreasureRewardPreviewView : BaseView<GuildTreasureRewardPreviewView>
{
    [Child("list/grid")] private RowList keepers;

    public override string url => "UI/GuildTreasure/GuildTreasureRewardPreviewView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    protected override void HandleAfterOpenView() => keepers.Show(BaseDataMgr.instance.GetDataListByType<SysGuildVaultVo>(), static (row, keeper) =>
    {
        // A keeper whose monster is not found still gets its row, with the index in place of a
        // name.
        row.Text("name", BaseDataMgr.instance.Find<SysMonsterVo>(keeper.monster)?.name ?? $"{row.Index}");
        row.Get<RewardStrip>("personal").Show(keeper.reward);
        row.Get<RewardStrip>("guild").Show(keeper.reward_public);
        row.Stripe();
    });
}
