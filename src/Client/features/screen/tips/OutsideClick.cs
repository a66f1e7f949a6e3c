using System.Collections;

namespace com.game.module.Tips;

/// <summary>Closes a tip at the first click beside it.</summary>
internal sealed class OutsideClick(IView tip, Func<SceneObject, bool>? spares = null)
{
    /// <summary>From the next frame on: the click that opened the tip does not count.</summary>
    public void Watch() => CoroutineManager.StartCoroutine(Arm());

    private IEnumerator Arm()
    {
        yield return null;
        if (tip.IsOpened) UIEvents.Clicks.Next = Clicked;
    }

    private void Clicked(SceneObject? target)
    {
        if (target == null || tip is not { IsOpened: true, gameObject: { } root }) return;
        if (target == root || target.IsUnder(root) || spares?.Invoke(target) == true) Watch();
        else tip.CloseView();
    }
}
