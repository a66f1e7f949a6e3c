namespace com.game.module.Siege;

/// <summary>What the holder's page and the challengers' share: the guild's badges, the daily reward, the titles, and who has committed most.</summary>
public abstract class SiegePage<T> : BaseView<T> where T : SiegePage<T>, new()
{
    protected static SiegeMode Mode => SiegeMode.Instance;
    protected static List<SysSiegeRewardVo> Prizes => BaseDataMgr.instance.GetDataListByType<SysSiegeRewardVo>();

    protected override void Init() => FindInChild<RewardStrip>("grid")!.Show(Prizes[0].daily.Take(4));

    protected override void HandleAfterOpenView() => WhileOpen.Every(1, Mode.RefreshRank);

    protected override void Fill()
    {
        FindInChild<Label>("num")!.Text = $"{Mode.badgeNum}";
        FindInChild<RowList>("scrollview/grid")!.Show(Mode.rankList, static (row, guild) =>
        {
            row.Text("name", Verbatim(guild.guildName));
            row.Text("rank", guild.pos);
            row.Text("num", guild.num);
            row.Icon("bg", row.Index % 2 == 1 ? "liebiaodi1" : "liebiaodi2");
        });
    }

    protected void ShowTitle(int place, uint title) => FindInChild<Sprite>($"gridtitle/{place}")!.SpriteName = $"{title}";

    /// <summary>Badges are spent only between sieges; the player is told what stands in the way.</summary>
    protected static bool MaySpend(string noBadges, string notNow)
    {
        if (Mode.badgeNum == 0) MessageManager.Show(Word(noBadges));
        else if (Mode.state != SiegeMode.Peace) MessageManager.Show(Word(notNow));
        else return true;
        return false;
    }
}

/// <summary>For the guild that holds the castle, whose officers may mend the flag.</summary>
[InTemplate(SiegeView.Url, "rewardView")]
public sealed partial class SiegeRewardView : SiegePage<SiegeRewardView>
{
    private const int WinsForSecondTitle = 2;

    [Child] private Button btn_repair;
    [Child("gridtitle/1")] private SceneObject secondTitle;

    protected override void Init()
    {
        base.Init();
        ShowTitle(0, Prizes[0].title[0]);
        ShowTitle(1, Prizes[0].title[1]);
        btn_repair.onClick = static button =>
        {
            if (!MaySpend("SiegeRewardView_100", "SiegeRewardView_200")) return;
            if ((GuildPosition)MeVo.instance.guildPosition is GuildPosition.President or GuildPosition.VicePresident) SiegeConfirmView.Instance.ShowView(button);
            else MessageManager.Show(Word("SiegeRewardView_300"));
        };
    }

    protected override void Fill()
    {
        base.Fill();
        secondTitle.SetActive(Mode.winNum >= WinsForSecondTitle);
    }
}

/// <summary>For all other guilds. Their button stays hidden until a script shows it: the server commits a guild's badges by itself.</summary>
[InTemplate(SiegeView.Url, "attackView")]
public sealed partial class SiegeAttackView : SiegePage<SiegeAttackView>
{
    [Child] private Button btn_attack;

    protected override void Init()
    {
        base.Init();
        ShowTitle(0, Prizes[1].title[0]);
        btn_attack.SetActive(false);
        btn_attack.onClick = static button =>
        {
            if (MaySpend("SiegeAttackView_100", "SiegeAttackView_200")) SiegeConfirmView.Instance.ShowView(button);
        };
    }
}
