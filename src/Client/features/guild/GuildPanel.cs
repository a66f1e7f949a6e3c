namespace com.game.module.Guild;

/// <summary>What the guild's panels and their pages say again and again.</summary>
public abstract class GuildPanel<T> : BaseView<T> where T : GuildPanel<T>, new()
{
    /// <summary>The colour of a caption before a figure.</summary>
    protected const string Caption = "[4e321e]";

    protected static GuildMode Mode => GuildMode.Instance;
    protected static MeVo Me => MeVo.instance;

    protected static void Wait() => WaitingView.Instance.OpenView(true, null);

    protected void Ask(string question, ClickCallback yes) => WhileOpen.Ask(question, yes);

    /// <summary>A click on the button tells this, beside it.</summary>
    protected static void Explain(Button help, string text) =>
        help.onClick = go => TextTipsView.Instance.openView(text, PopupRule.B_ManualRule, go.Transform.Position.X, go.Transform.Position.Y);

    /// <summary>A price turns red when it cannot be met.</summary>
    protected static void ShowPrice(Label label, object text, bool isMet) => (label.Text, label.Color) = ($"{text}", isMet ? Color.White : ColorConst.red);
}

/// <summary>One that is a window of its own.</summary>
public abstract class GuildWindow<T> : GuildPanel<T> where T : GuildWindow<T>, new()
{
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool isDestroy => true;
}
