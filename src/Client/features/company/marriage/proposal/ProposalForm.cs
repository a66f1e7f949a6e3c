using static com.game.module.marry.MarryWords;

namespace com.game.module.marry;

/// <summary>Whom to ask, and the button that asks.</summary>
public abstract partial class ProposalForm<T> : BaseView<T> where T : ProposalForm<T>, new()
{
    [Child] protected Button btn_propose;
    [Child] protected Button btn_list;

    protected string? marryName;

    /// <summary>0 until somebody is chosen.</summary>
    protected ulong marryId;

    public void SetMarryName(string marryName, ulong marryId)
    {
        this.marryName = marryName;
        this.marryId = marryId;
        btn_list.label!.Text = Verbatim(marryName);
        Fill();
    }

    public void Propose(SceneObject? obj)
    {
        if (marryId is not (> 0 and var id)) return;
        Ask(Word("MarryProposeView_100", Name(marryName), Price(Diamonds(PriceConst.Proposal), "MarryProposeView_200")), () => MarryControl.Instance.CallPropose(id));
    }

    /// <summary>Lovers propose to each other.</summary>
    protected void SuggestLover()
    {
        btn_list.isEnabled = MeVo.instance.IsSingleDog;
        if (!btn_list.isEnabled) SetMarryName(MeVo.instance.loveName ?? "", MeVo.instance.loveId);
    }

    protected override void Fill() =>
        btn_propose.label!.Text = Word(MarryMode.Instance.Asked is not 0 and var asked && asked == marryId ? "Proposal.AskAgain" : "Proposal.Ask");

    protected override void Init()
    {
        btn_propose.onClick = Propose;
        btn_list.onClick = _ => MarryNameListView.Instance.OpenFor((name, id) =>
        {
            if (IsOpened) SetMarryName(name, id);
        });
    }
}

/// <summary>The proposal page of the marriage window.</summary>
[InTemplate(MarryLifeView.Template, "right/LovePropose")]
public sealed partial class LoveProposeView : ProposalForm<LoveProposeView>
{
    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override int panelID => UIGuideConst.UI_LOVEPROPOSE;
}
