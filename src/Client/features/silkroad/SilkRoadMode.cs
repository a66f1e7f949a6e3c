/*
 * Answers silk road queries with constants: false for the checks and null for a role's info, which
 * callers must allow for.
 */
namespace com.game.module.SilkRoad;

[Unbuilt]
public sealed partial class SilkRoadMode : BaseMode<SilkRoadMode>
{
    public bool IsCD => false;
    public PSilkRoads? GetInfo(ulong roleId) => null;
    public bool CanHelpAndTips(bool showsTips) => false;
    public bool IsIng => false;
}
