/*
 * Lets the person pick a file in an outside dialog program and reads the path from its standard
 * output. Ask tries the candidates for this system in order and takes the answer of the first that
 * starts. It throws when none starts, so null means that a dialog ran but gave no path.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Text;

namespace Lanternvale.Engine;

/// <summary>Asks for a picture file with the dialog that the system brings along.</summary>
internal static class PictureChooser
{
    private const string Title = "Choose a picture";

    /// <summary>The path of the chosen file, or nothing. Blocks while the dialog is open.</summary>
    public static string? Ask()
    {
        foreach (var (program, arguments) in Dialogs())
        {
            // A cancelled dialog returns null from here too, which ends the search, so the person
            // is not asked again by the next program.
            try { return Run(program, arguments); }
            catch (Win32Exception) { } // this one is not installed: try the next
        }
        throw new NotSupportedException("this system has no file dialog (on Linux, install zenity or kdialog)");
    }

    private static IEnumerable<(string Program, string[] Arguments)> Dialogs()
    {
        if (OperatingSystem.IsWindows())
            yield return ("powershell", ["-NoProfile", "-STA", "-Command",
                "[Console]::OutputEncoding = [Text.Encoding]::UTF8; Add-Type -AssemblyName System.Windows.Forms; $d = New-Object System.Windows.Forms.OpenFileDialog; " +
                $"$d.Title = '{Title}'; $d.Filter = 'Pictures|*.png;*.jpg;*.jpeg'; if ($d.ShowDialog() -eq 'OK') {{ $d.FileName }}"]);
        else if (OperatingSystem.IsMacOS())
            yield return ("osascript", ["-e", $"POSIX path of (choose file of type {{\"public.image\"}} with prompt \"{Title}\")"]);
        else
        {
            yield return ("zenity", ["--file-selection", $"--title={Title}", "--file-filter=*.png *.jpg *.jpeg"]);
            yield return ("kdialog", ["--title", Title, "--getopenfilename", ".", "*.png *.jpg *.jpeg"]);
        }
    }

    private static string? Run(string program, string[] arguments)
    {
        using var dialog = Process.Start(new ProcessStartInfo(program, arguments)
        {
            RedirectStandardOutput = true, StandardOutputEncoding = Encoding.UTF8, UseShellExecute = false, CreateNoWindow = true,
        })!;
        // Read to the end before waiting, since a program blocked on a full pipe would never exit.
        // Trim removes the line break after the path.
        var path = dialog.StandardOutput.ReadToEnd().Trim();
        dialog.WaitForExit();
        // Both checks count: a cancelled zenity exits with 1, while the PowerShell script exits
        // normally and prints nothing.
        return dialog.ExitCode == 0 && path != "" ? path : null;
    }
}
