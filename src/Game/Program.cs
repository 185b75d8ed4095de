Console.WriteLine("Brackenride");
