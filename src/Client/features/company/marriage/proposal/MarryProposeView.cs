using System.Numerics;
using static com.game.module.marry.MarryWords;

namespace com.game.module.marry;

/// <summary>Proposes, or answers a proposal; alone or inside another window. What concerns a divorce is only a question.</summary>
public sealed partial class MarryProposeView : ProposalForm<MarryProposeView>
{
    public const byte Proposing = 1, Answering = 2;
    private static readonly Vector3 BesideTheTabs = new(72, 0, 0);

    [Child] private Button btn_refuse;
    [Child] private Button btn_agree;
    [Child] private Button btn_close;
    [Child] private Label desc;
    [Child("bgrole")] private SceneObject roleBg;
    [Child] private SceneObject title;
    [Child] private SceneObject mask;
    [Child] private SceneObject letter;

    /// <summary>Its own window, which it does not need inside another.</summary>
    [Child] private SceneObject window;

    private byte type = Proposing;
    private Panel? parent;

    public override string url => "UI/Marry/MarryPropose.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool isDestroy => true;
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_GUIDE_MARRY_PROPOSE;

    private static MarryControl Control => MarryControl.Instance;

    public void OpenView(byte type, string? marryName, ulong marryId, byte requestType, Panel? parent)
    {
        this.parent = parent;
        var lover = Name(MeVo.instance.loveName);
        if (type == Answering && requestType == MarryMode.Divorce)
            Questions.PassOn(Word("MarryProposeView_700", lover), agrees => Control.AnwserRequest(MarryMode.Divorce, marryId, agrees),
                Word("MarryProposeView_800"), Word("MarryProposeView_900")).While(() => MeVo.instance.loveId == marryId);
        else if (type == Proposing && MeVo.instance.IsMarry)
            Ask(Word("MarryProposeView_500", lover, Price(PriceConst.PartingCost(isForced: false), "MarryProposeView_600")),
                static () => Control.CallDivorce(false, MarryControl.DivorceType.Normal));
        else
        {
            this.type = type;
            this.marryName = marryName;
            this.marryId = marryId;
            OpenView();
        }
    }

    public void AnwserRequest(bool isAgree)
    {
        Control.AnwserRequest(MarryMode.Proposal, marryId, isAgree);
        CloseView();
    }

    protected override void Init()
    {
        base.Init();
        btn_refuse.onClick = _ => AnwserRequest(false);
        btn_agree.onClick = _ => AnwserRequest(true);
    }

    protected override void HandleAfterOpenView()
    {
        if (parent != null) Embed(parent);
        var answers = type == Answering;
        foreach (var part in (ReadOnlySpan<SceneObject>)[btn_list.Object, btn_propose.Object, roleBg, title]) part.SetActive(!answers);
        foreach (var part in (ReadOnlySpan<SceneObject>)[btn_agree.Object, btn_refuse.Object, desc.Object, letter]) part.SetActive(answers);
        btn_close.Object.SetActive(answers || parent == null);
        if (answers) desc.Text = Name(marryName) + Word("MarryProposeView_400"); else SuggestLover();
    }

    private void Embed(Panel host)
    {
        mask.SetActive(false);
        window.SetActive(false);
        gameObject!.SetParent(host.Object);
        transform!.LocalPosition = BesideTheTabs;
        transform.LocalScale = Vector3.One;
        transform.LocalEuler = Vector3.Zero;
        ViewManager.UnRegister(this);
        ViewManager.SetDepth(gameObject, host.Depth + 1);
    }
}
