/*
 * Fills the role message from the character, which supplies only identity, level, job and health;
 * the other figures are constants and the same for everybody. SignIn calls Send once the chosen
 * role has been announced.
 */
using Lanternvale.ProtocolMirror;

namespace Lanternvale.PracticeServer.Answers;

/// <summary>The role's own attributes, sent unasked on entering, and its buffs.</summary>
[Answers]
public static class RoleSheet
{
    public static void Send(Session session, Character role)
    {
        // Used for both hpCur and hpFull, so a role enters unhurt.
        var health = role.Health;
        session.Send(new RoleInfoMsg_3_1
        {
            role = new()
            {
                id = role.Id, name = role.Name, sex = role.Sex, level = role.Level, job = role.Job, exp = 40, expFull = 1000,
                gold = 5000, diam = 200, diamBind = 500, vigour = 80, vigourFull = 100, pkMode = 1, bagCount = 60, storeCount = 30,
                attr = new()
                {
                    hpCur = health, hpFull = health, mpCur = 200, mpFull = 200,
                    attPMin = 40, attPMax = 60, attMMin = 40, attMMax = 60, defP = 20, defM = 20, hit = 100, dodge = 20, crit = 10,
                    fightPoint = 1200,
                },
            },
        });
    }

    /// <summary>
    /// The list goes out empty, as no buffs are kept.
    /// </summary>
    public static void On(Session session, Request_3_2 _) => session.Send(new RoleListMsg_3_2());
}
