/*
 * Replaces ChangeNameView.OnOk from a Lua script while the dialog is open and checks that the name
 * still arrives and the dialog then closes. After the restore, the same click must leave it open.
 */
using System.Text;
using com.game.module.Hotfix;
using Lanternvale.Roads;

namespace Lanternvale.Tests;

/// <summary>No road of the game's own, since only the build of ./test.sh has places for replacements.</summary>
public sealed class MendedByScript : Road
{
    public void While_the_panel_is_open()
    {
        AsVeteran();
        var asked = "";
        Open(() => ChangeNameView.Instance.OpenView(name => asked = name, ChangeNameType.role, 0));
        Type("input", "Wren");

        // The local is declared before the assignment so that the function captures it; in a
        // single local statement, own inside the function would mean a global.
        Run("local own; own = hotfix.replace(..., 'OnOk', function(self) own(self); self:CloseView() end)");
        Click("btn_ok");
        Expect(() => asked, "Wren");
        Closed<ChangeNameView>();

        Open(() => ChangeNameView.Instance.OpenView(name => asked = name, ChangeNameType.role, 0));
        Run("hotfix.restore(..., 'OnOk')");
        Type("input", "Lark");
        Click("btn_ok");
        Expect(() => asked == "Lark" && IsOpen<ChangeNameView>());
    }

    /// <summary>
    /// The type given to Call becomes the three dots in the script, which is how it names the class
    /// to change.
    /// </summary>
    private static void Run(string script) => LuaRuntime.luaenv!.Load(Encoding.UTF8.GetBytes(script), "=mend").Call(typeof(ChangeNameView));
}
