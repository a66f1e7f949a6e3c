/*
 * Provides a name dialog in which one chosen flaw can be planted, and a control with three message
 * handlers. Plant stores the flaw in a static field and clears an existing view. Init then applies
 * the flaws that lie in the widgets, and Pressed those that show only once btn_ok is clicked. The
 * control does not depend on the planted flaw.
 */
namespace Lanternvale.Tests;

public enum Flaw { None, Covered, Hidden, OffScreen, Disabled, Unheard, MissingKey, MissingSprite, MissingRow, Throws, Waits, NoWayOut, Unfilled, Shrunk, CutOff, Faint }

/// <summary>The dialog for new names, with one thing wrong.</summary>
public sealed class FlawedView : BaseView<FlawedView>
{
    private static Flaw _flaw;

    public override string url => "UI/ChangeName/ChangeNameView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;

    /// <summary>
    /// Init only adds changes and undoes none, so a view built for an earlier flaw has to go before
    /// the next is opened. The flaw stays set until the next call; Flaw.None brings back the intact
    /// dialog.
    /// </summary>
    public static void Plant(Flaw flaw)
    {
        _flaw = flaw;
        Existing?.Clear();
    }

    protected override void Init()
    {
        var ok = FindInChild<Button>("btn_ok")!;
        var close = FindInChild<Button>("btn_close")!;
        var title = FindInChild<Label>("title1")!;
        close.onClick = _ => CloseView();
        ok.onClick = _ => Pressed();
        title.Text = "A new name";
        // This must come after the handlers and the title are set, because some cases override
        // them: Unheard takes the click handler away again, and Unfilled replaces the title. Flaws
        // without a case here leave the dialog as it is until the button is pressed.
        switch (_flaw)
        {
            case Flaw.Covered: Cover(ok.Object); break;
            case Flaw.Hidden: ok.SetActive(false); break;
            case Flaw.OffScreen: ok.Transform.LocalPosition = new(2000, 0, 0); break;
            case Flaw.Disabled: ok.isEnabled = false; break;
            case Flaw.Unheard: ok.onClick = null; break;
            case Flaw.MissingSprite: ok.background!.SpriteName = "planted"; break;
            case Flaw.NoWayOut: close.SetActive(false); break;
            case Flaw.Unfilled: title.Text = "Up to {0} letters"; break;
            case Flaw.Shrunk: title.Width = 30; break;
            case Flaw.CutOff:
                title.Overflow = Overflow.Clamp;
                title.Text = "One line\nand another";
                break;
            case Flaw.Faint:
                title.KeepsColors = true;
                title.Color = Color.Bytes(40, 55, 130);
                break;
        }
    }

    private static void Pressed()
    {
        // Flaws that Init has dealt with match no case, so for them, as for None, a press has no
        // further effect. Waits opens the waiting view and leaves it open.
        switch (_flaw)
        {
            case Flaw.MissingKey: MessageManager.Show(Word("Planted_100")); break;
            case Flaw.MissingRow: BaseDataMgr.instance.GetDataById<SysItemVo>(4711); break;
            case Flaw.Throws: throw new InvalidOperationException("planted");
            case Flaw.Waits: WaitingView.Instance.OpenView(true, null); break;
        }
    }

    /// <summary>
    /// The lid hangs directly under the dialog and copies the button's local position, so it lies
    /// over the button only if both have the same parent. It needs the collider to be hit and the
    /// high depth to be in front.
    /// </summary>
    private void Cover(SceneObject button)
    {
        var lid = new SceneObject("lid", gameObject) { Layer = button.Layer };
        lid.Transform.LocalPosition = button.Transform.LocalPosition;
        lid.Add<BoxCollider>().Size = new(200, 60, 0);
        lid.Add<Sprite>().Depth = 99;
    }
}

public sealed class FlawedControl : BaseControl<FlawedControl>
{
    internal void Fun_4_32(INetData data) => _ = data.Read<MapInstanceInfoMsg_4_32>().instanceList[0];

    /// <summary>
    /// The message is decoded and dropped, so the only effect is that of decoding itself.
    /// </summary>
    internal void Fun_3_8(INetData data) => data.Read<RoleCheckChnameMsg_3_8>();

    internal void Fun_3_7(INetData data)
    {
        var message = data.Read<RoleChangeNameMsg_3_7>();
        MeVo.instance.accountName = message.newName;
        Refused(message.code);
    }
}
