namespace com.game.module.Party;

/// <summary>Shows the best look of a round for a moment.</summary>
public sealed partial class PartyWinView : WindowView<PartyWinView>
{
    /// <summary>What a look can be made of.</summary>
    public const uint Wing = 1, Fashion = 2, Mount = 3, Pet = 4;

    private const int Seconds = 5;
    private const byte MountGrade = 3;

    [Child("roleBg")] private ModelStage stage;
    [Child] private Label desc;

    private List<PKeyValue> look = [];
    private bool isBest;

    public override string url => "UI/Party/PartyWinView.assetbundle";
    public override ViewTraits traits => ViewTraits.LeavesKeys;

    public void OpenView(List<PKeyValue> list, bool isBest)
    {
        look = list;
        this.isBest = isBest;
        OpenView();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.After(Seconds, CloseView);
        desc.Text = Word(isBest ? "PartyWinView_100" : "PartyWinView_200");
        if (IdOf(Pet) is > 0 and var pet) stage.Show(ready => Exhibits.Pet(pet, ready));
        else if (IdOf(Mount) is > 0 and var mount) stage.Show(ready => new LoneMount(mount, MountGrade, ready), new(Angle: 270));
        else stage.Show(ready => Exhibits.Role(ready, MeVo.instance.job, fashion: IdOf(Fashion), wing: IdOf(Wing), hands: RoleDisplay.Unarmed));
    }

    private uint IdOf(uint kind) => look.FindLast(part => part.key == kind)?.val ?? 0;
}
