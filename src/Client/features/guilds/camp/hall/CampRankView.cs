/*
 * Lists the holders of posts 1 to 4 beside the player's own credit, rank and post. Init wraps each
 * row in a CampRankItem, which starts with one vacant seat; the reply to AskServer then hands the
 * whole holder list to each item, and the item picks out its own post. Fill does not depend on
 * that reply: it takes the player's own values from CampMode's m_CampInfo.
 */
namespace com.game.module.Camp;

/// <summary>The second tab of the hall: who holds the four highest posts.</summary>
[InTemplate(CampView.Url, "rank")]
public sealed partial class CampRankView : BaseView<CampRankView>
{
    [Child] private Label lab_credit;
    [Child] private Label lab_rank;
    [Child] private Label lab_job;
    [Child("reward")] private ItemContainer ic_reward;
    [Child("ScrollView/rank{0}", 4, From = 1)] private SceneObject[] posts;

    private CampRankItem[] m_RankList = [];

    public override int panelID => UIGuideConst.UI_GUILD_CAMP_RANK;

    public static string GetCampGroup() => Camps.Pick(Camps.Mine, "CampRankView_300", "CampRankView_400", "CampRankView_500", "CampRankView_600");

    public static string SideJobName(uint id) => CampMode.GetSideJob(id)?.name ?? Word("CampRankView_200");

    /// <summary>
    /// Posts count from 1 and the array from 0, so index 0 becomes post 1 and index 3 post 4.
    /// </summary>
    protected override void Init() => m_RankList = [.. posts.Select(static (row, index) => new CampRankItem(row, (byte)(index + 1)))];

    protected override void AskServer() => WhileOpen.Ask<CampRankMsg_115_4>(Module_115.write_115_4(), holders =>
    {
        foreach (var row in m_RankList) row.Show(holders.list);
    });

    protected override void Fill()
    {
        // Until the camp info is there, the labels and the reward keep what they show.
        if (CampMode.Instance.m_CampInfo is not { } own) return;
        lab_credit.Text = $"{own.credit}";
        lab_rank.Text = $"{own.rank}";
        lab_job.Text = SideJobName(own.standbyJobId);
        // Without the Clear, the reward of an earlier post would stay beside a player who has
        // none.
        if (CampMode.GetSideJob(own.standbyJobId) is { } post) ic_reward.Show(post.reward); else ic_reward.Clear();
    }

    /// <summary>One post with its holders.</summary>
    private sealed class CampRankItem
    {
        /// <summary>The badges are numbered backwards from this icon.</summary>
        private const int Badges = 400054;

        private readonly RowList members;
        private readonly byte post;

        public CampRankItem(SceneObject row, byte post)
        {
            members = row.Get<RowList>("grid")!;
            this.post = post;
            row.Get<Label>("name/lab_name")!.Text = SideJobName(post);
            // The icon number falls as the post rises: post 1 gets 400053, post 4 gets 400050.
            row.Get<Sprite>("name/spricon")!.SetItemIcon(Badges - post);
            // The single word is the only entry of the list, so one seat shows it with reputation
            // 0 until Show replaces it.
            members.Show([Word("CampRankView_100")], static (seat, vacant) => Write(seat, vacant, 0));
        }

        public void Show(List<PCampRole> holders) => members.Show(holders.Where(holder => holder.jobId == post), (seat, holder) =>
        {
            Write(seat, Verbatim(holder.name), holder.repu);
            seat.Get<ItemContainer>("itemcontainer").Show(CampMode.GetSideJob(post)?.reward ?? 0);
            if (seat.FindChild("icon") is { } face) HeadSpriteIcon.On(face).SetInfo(holder.id, holder.job, holder.customIcon);
        });

        private static void Write(ListRow seat, string name, uint reputation)
        {
            seat.Text("lab_name", name);
            seat.Text("lab_repu", reputation);
        }
    }
}
