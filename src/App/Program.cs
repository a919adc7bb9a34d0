Console.WriteLine("Lamplight");
