namespace com.game.module.Guild.GuildFight;

/// <summary>A fighting group of three, the leader first. It loads itself; what its two buttons do is its owner's matter.</summary>
public sealed class GuildFTeam
{
    private const string Template = "UI/Guild/FTeam.assetbundle";
    private const int Slots = 3;

    private List<PTeamMember>? teamList;

    public GuildFTeam(SceneObject parentObj) => AssetManager.Instance.LoadAsset<SceneObject>(Template, template =>
    {
        if (parentObj.Exists && template.Exists) Init(SceneObject.Copy(template, parentObj));
    });

    public SceneObject? gameObject { get; private set; }
    public Button? btn_q { get; private set; }

    /// <summary>Only the leader sees it.</summary>
    public Button? btn_c { get; private set; }

    public bool MeIsLeader { get; private set; }

    public void Init(SceneObject obj)
    {
        gameObject = obj;
        btn_q = obj.Get<Button>("btn_q");
        btn_c = obj.Get<Button>("btn_c");
        Update(teamList);
    }

    /// <summary>What is given before the template has come is drawn when it does.</summary>
    public void Update(List<PTeamMember>? teamList)
    {
        this.teamList = teamList;
        if (!gameObject.Exists) return;
        for (var i = 0; i < Slots; i++) Draw(gameObject.Find($"{i}")!, teamList?.ElementAtOrDefault(i));
        var leads = teamList is [var first, ..] && first.id == MeVo.instance.Id;
        if (leads != MeIsLeader) btn_q!.label!.Text = Word(leads ? "GuildFTeam_100" : "GuildFTeam_200");
        btn_c!.SetActive(MeIsLeader = leads);
    }

    private static void Draw(SceneObject slot, PTeamMember? member)
    {
        slot.Get<Sprite>("ico")!.SpriteName = member == null ? "" : $"{member.job}1";
        slot.Get<Label>("name")!.Text = member == null ? "[7c7c7c]" + Word("GuildFTeam_300") : Verbatim(member.name);
        var power = slot.Get<Label>("zhanli")!;
        power.Text = "";
        power.Object.SetActive(member != null);
    }
}
