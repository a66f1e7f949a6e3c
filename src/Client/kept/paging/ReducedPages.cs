using Pages = com.game.Public.UICommon.UIDragPageController;
using Surface = com.game.Public.UICommon.UIDragPageX;

namespace com.game.ui.tmp;

/// <summary>Pages that also tell which of them is passing by.</summary>
[KnownAs("tmp_UIDragPageController")]
public sealed class UIDragPageController : Pages
{
    public int getCurrentPage() => target == null || width <= 0 ? 0 : Math.Abs((int)(target.LocalPosition.X / width));
}

/// <summary>The surface that goes with them.</summary>
[KnownAs("tmp_UIDragPageX")]
public sealed class UIDragPageX : Surface;
