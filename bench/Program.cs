Console.WriteLine("Lanternvale");
